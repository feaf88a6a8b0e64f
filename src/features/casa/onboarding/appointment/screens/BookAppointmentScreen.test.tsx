/*
 * Plays a booking that the bank refuses, feeding the screen its request results by hand, and
 * checks that the way onwards appears only after the refusal.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_CASA_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { commonSave } from '../../state'
import { bookingSlots } from '../state'
import BookAppointmentScreen from './BookAppointmentScreen'

test('a new customer whose appointment is refused can go on to the login', async () => {
  const { sent, happens } = renderScreen(BookAppointmentScreen, { routes: [ROUTE_CASA_ONBOARDING_ERROR] })
  const free = bookingSlots.success([
    { date: '2027-01-04', slots: [{ casaTimeSlotId: 1, timeslotStart: '09:00', timeslotEnd: '12:00' }] },
  ])
  await happens(free)
  expect(screen.queryByText('Arrange it later')).toBeNull()
  fireEvent.press(screen.getByTestId('chooseSlot 0'))
  fireEvent.press(screen.getByText('Book this time'))
  // No debit card may be ordered without the customer's answer.
  expect(sent.filter(commonSave.request.match)).toHaveLength(0)
  fireEvent.press(screen.getByText('No, thank you'))
  fireEvent.press(screen.getByText('Book this time'))
  // This isn't the error for a slot that has gone, so the screen hands `fail` an empty failure and
  // stays in the journey.
  await happens(commonSave.failure({ data: { errorId: 'E_CASA_COMPLETED_STATUS_NOT_ALLOWED' } }))
  // The refusal makes the screen read the slots again, so a second answer is due.
  await happens(free)
  expect(screen.getByText('Arrange it later', { includeHiddenElements: true })).toBeTruthy()
})
