import type { Slot, SlotDay } from '@/core/journey/AppointmentSlots'

export type AppointmentSlot = Slot & { timeslotId: string }
export type ListedSlot = AppointmentSlot & { date?: string }

/** The bank lists the free times one by one, or the days that hold them. */
export function daysOf(listed: (ListedSlot | SlotDay<AppointmentSlot>)[] = []) {
  const days = new Map<string, AppointmentSlot[]>()
  for (const one of listed) {
    const { date = '' } = one
    days.set(date, [...(days.get(date) ?? []), ...('timeslotStart' in one ? [one] : (one.slots ?? []))])
  }
  return [...days].map(([date, slots]) => ({ date, slots }))
}
