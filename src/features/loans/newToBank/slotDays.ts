import type { Slot, SlotDay } from '@/core/journey/AppointmentSlots'

/** `branch`: the name of the branch where the appointment takes place. */
export type AppointmentSlot = Slot & { timeslotId: string; branch?: string }
export type ListedSlot = AppointmentSlot & { date?: string }

/** The bank returns either a flat list of free times, or days that contain them. */
export function daysOf(listed: (ListedSlot | SlotDay<AppointmentSlot>)[] = []) {
  const days = new Map<string, AppointmentSlot[]>()
  for (const one of listed) {
    const { date = '' } = one
    days.set(date, [...(days.get(date) ?? []), ...('timeslotStart' in one ? [one] : (one.slots ?? []))])
  }
  return [...days].map(([date, slots]) => ({ date, slots }))
}

/** The branch of the chosen time. Before a choice, the branch that all free times share, if there is one. */
export function branchOf(days: readonly SlotDay<AppointmentSlot>[], chosen?: AppointmentSlot) {
  if (chosen) return chosen.branch
  const [branch, ...others] = new Set(days.flatMap(({ slots = [] }) => slots.map((slot) => slot.branch)))
  return others.length ? undefined : branch
}
