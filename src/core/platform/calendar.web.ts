import { downloadDocument } from '@/core/files/files'
import type { CalendarEvent } from './calendar'

const moment = (date: string) => date.replace(/[-:]|\.\d+/g, '')
const escaped = (text = '') => text.replace(/[\\;,]/g, '\\$&').replace(/\n/g, '\\n')

/** A browser has no calendar, so the event is downloaded as a file that any calendar can open. */
export async function addCalendarEvent({ startDate, endDate, title, notes, location }: CalendarEvent): Promise<void> {
  const now = moment(new Date().toISOString())
  const lines = [
    ...['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Velmora//App//EN', 'BEGIN:VEVENT'],
    ...[
      `UID:${now}-${moment(startDate)}`,
      `DTSTAMP:${now}`,
      `DTSTART:${moment(startDate)}`,
      `DTEND:${moment(endDate)}`,
    ],
    ...[`SUMMARY:${escaped(title)}`, `DESCRIPTION:${escaped(notes)}`, `LOCATION:${escaped(location)}`],
    ...['END:VEVENT', 'END:VCALENDAR', ''],
  ]
  const data = new TextEncoder().encode(lines.join('\r\n'))
  await downloadDocument({ name: 'appointment', fileType: 'ics', data }).catch(() => undefined)
}
