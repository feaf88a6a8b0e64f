/*
 * Holds the two sides of an appointment: the read that fetches the free slots, and the reducer
 * that remembers the booked one. The booking page dispatches `setAppointmentDateTime` once the
 * bank has accepted, and clearing the application empties it again.
 */
import type { UnknownAction } from 'redux'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import type { RootState } from '@/core/app/rootReducer'

export type TimeSlot = { casaTimeSlotId: number; timeslotStart: string; timeslotEnd: string }
/** `slots` may be missing for a fully booked day. */
export type DayOfSlots = { date: string; slots?: TimeSlot[] }

export const bookingSlots = defineRead<{ latitude: number; longitude: number }, DayOfSlots[]>(
  'CASA_GET_BOOKING_SLOTS',
  ({ latitude, longitude }) => get(Endpoints.CASA_GET_TIME_SLOTS_ENDPOINT(latitude, longitude)),
  {
    client: ClientType.CASA,
    types: { clear: 'CASA_CLEAR_BOOKING_SLOTS_DATA' },
    needsData: true,
    // A success without `timeslots` becomes an empty list, which the booking page shows as fully
    // booked. Any other status gives undefined, so a failed read isn't mistaken for a full
    // calendar.
    response: ({ status, data }: { status?: string; data?: { timeslots?: DayOfSlots[] } }) =>
      status === 'success' ? (data?.timeslots ?? []) : undefined,
  },
)

/**
 * Serves as the starting state, as the state after a clear and as the source of the `Appointment`
 * type.
 */
const initial = { date: '', fromTime: '', toTime: '' }
export type Appointment = typeof initial

export const setAppointmentDateTime = defineAction<Partial<Appointment>>('SET_APPOINTMENT_DATE_TIME')
export const clearAppointmentDateTime = defineAction('CLEAR_APPOINTMENT_DATE_TIME')

export function bookAppointmentInfo(state = initial, action: UnknownAction): Appointment {
  // The payload may be partial: fields it leaves out keep their earlier values.
  if (setAppointmentDateTime.match(action)) return { ...state, ...action.payload }
  return clearAppointmentDateTime.match(action) ? initial : state
}

export const bookAppointmentSelector = (state: RootState): Appointment => state.casa.onboarding.bookAppointmentInfo
