import { screen } from '@testing-library/react-native'
import { inDays } from '@/core/utils/dates'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { getNTBJourneyStatus, loansOtp } from '../state'
import GenericLanding from './GenericLanding'

test.each([
  [3, 'Your appointment is booked.'],
  [-3, 'Your appointment was on:'],
])('an appointment in %i days reads “%s”', async (days, words) => {
  const { happens } = renderScreen(GenericLanding, { params: { isResumed: true } })
  await happens(loansOtp.validation.success({ data: { otpValid: true } } as never))
  const appointment = { timeslotId: '1', timeslotStart: '10:00', timeslotEnd: '11:00', date: inDays(days) }
  const casaAccount = { status: 'COMPLETED', appointment }
  await happens(getNTBJourneyStatus.success({ loanOffer: { status: 'COMPLETED' }, casaAccount }))
  expect(screen.getByText(words)).toBeTruthy()
})
