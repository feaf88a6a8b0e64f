export type CalendarEvent = { startDate: string; endDate: string; title?: string; notes?: string; location?: string }

const calendars = () => import('expo-calendar/legacy')

async function requestCalendarPermissions() {
  const { getCalendarPermissionsAsync, requestCalendarPermissionsAsync } = await calendars()
  // Where the phone can't say, the saving will tell.
  const { granted } = await getCalendarPermissionsAsync().catch(() => ({ granted: true }))
  return granted || (await requestCalendarPermissionsAsync()).granted
}

/** Puts an event into the phone's main calendar. Where that can't be done, nothing is said. */
export async function addCalendarEvent(event: CalendarEvent): Promise<void> {
  try {
    if (!(await requestCalendarPermissions())) return
    const { getCalendarsAsync, getDefaultCalendarAsync, createEventAsync, EntityTypes } = await calendars()
    // Only Android marks calendars as primary; an iPhone has a default one.
    const primary = (await getCalendarsAsync(EntityTypes.EVENT)).filter(({ isPrimary }) => isPrimary)
    for (const { id, allowsModifications } of primary.length ? primary : [await getDefaultCalendarAsync()])
      if (allowsModifications && (await createEventAsync(id, event).catch(() => ''))) return
  } catch {
    // The appointment stands all the same.
  }
}
