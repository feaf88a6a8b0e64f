export type CalendarEvent = { startDate: string; endDate: string; title?: string; notes?: string; location?: string }

const calendars = () => import('expo-calendar/legacy')

async function requestCalendarPermissions() {
  const { getCalendarPermissionsAsync, requestCalendarPermissionsAsync } = await calendars()
  // If the permission can't be read, the app just tries to create the event.
  const { granted } = await getCalendarPermissionsAsync().catch(() => ({ granted: true }))
  return granted || (await requestCalendarPermissionsAsync()).granted
}

/** Adds an event to the phone's main calendar. Errors are ignored. */
export async function addCalendarEvent(event: CalendarEvent): Promise<void> {
  try {
    if (!(await requestCalendarPermissions())) return
    const { getCalendarsAsync, getDefaultCalendarAsync, createEventAsync, EntityTypes } = await calendars()
    // Only Android marks calendars as primary. iOS has a default one.
    const primary = (await getCalendarsAsync(EntityTypes.EVENT)).filter(({ isPrimary }) => isPrimary)
    for (const { id, allowsModifications } of primary.length ? primary : [await getDefaultCalendarAsync()])
      if (allowsModifications && (await createEventAsync(id, event).catch(() => ''))) return
  } catch {
    // The appointment itself doesn't depend on the calendar.
  }
}
