import { readDate } from '@/core/utils/dates'

const slots = [
  { timeslotStart: '08:30', timeslotEnd: '11:30' },
  { timeslotStart: '11:30', timeslotEnd: '14:30' },
  { timeslotStart: '14:30', timeslotEnd: '17:30' },
]

/** Today's slots that can still be booked. A slot closes at the beginning of the hour in which it starts. */
export const checkTimeExpired = (hour: number) =>
  slots.filter(({ timeslotStart }) => Number.parseInt(timeslotStart, 10) > hour)

export function slotsOn(day: string, { today, hour }: { today: string; hour: number }) {
  if (day < today) return []
  return day === today ? checkTimeExpired(hour) : slots
}

export const isWeekend = (day: string) => [0, 6].includes(readDate(day).day())
