/*
 * Reduces the entries to their week fields, turning the count into text.
 */
import type { Entries } from './state'

export const weekOf = ({ currentWeekEntries, nextWeeklyDrawDate, weekEntriesEndDate }: Entries) => ({
  currentWeekEntries: currentWeekEntries?.toString(),
  nextWeeklyDrawDate,
  weekEntriesEndDate,
})
