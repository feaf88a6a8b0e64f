import { bankHour, readDate } from '@/core/utils/dates'

export const slots = [
  { timeslotStart: '08:30', timeslotEnd: '11:30' },
  { timeslotStart: '11:30', timeslotEnd: '14:30' },
  { timeslotStart: '14:30', timeslotEnd: '17:30' },
]

/** Today's slots that can still be booked: one closes with the full hour in which it starts. */
export const checkTimeExpired = (hour = bankHour()) =>
  slots.filter(({ timeslotStart }) => Number.parseInt(timeslotStart, 10) > hour)

export const isWeekend = (day: string) => [0, 6].includes(readDate(day).day())
