import { fireEvent, screen } from '@testing-library/react-native'
import {
  ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT,
} from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import BirthdayWelcomeScreen from './screens/BirthdayWelcomeScreen'
import BlowCandleScreen from './screens/BlowCandleScreen'
import { birthdayEligibility, birthdayIssueCoupon } from './state'

// Tests have no microphone.
jest.mock('./useMicrophone', () => ({ useMicrophone: () => undefined }))

const routes = [
  ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT,
]
const elite = birthdayEligibility.success({ customerCategory: 'ELITE' })

test('a customer who opens a link is congratulated only if the bank has a surprise', async () => {
  const { happens } = renderScreen(BirthdayWelcomeScreen)
  expect(screen.queryByText(/Happy birthday/)).toBeNull()
  await happens(birthdayEligibility.failure({ errorCode: 'E_BDAY_NOT_ELIGIBLE' }))
  expect(screen.getByText('There’s no birthday surprise for you at the moment')).toBeTruthy()
  await happens(elite)
  expect(screen.getByText(/Happy birthday/)).toBeTruthy()
})

test('a customer who already has the voucher sees its code immediately', () => {
  renderScreen(BlowCandleScreen, { given: [elite, birthdayIssueCoupon.success({ couponCode: 'BDAY-1' })], routes })
  expect(screen.getByText(ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE)).toBeTruthy()
})

test.each([
  ['E_BDAY_COUPON_ISSUED', ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT],
  ['E_BDAY_BUSY', ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN],
])('without a voucher (%s) the candle leads to %s', async (errorCode, next) => {
  const { happens } = renderScreen(BlowCandleScreen, { given: [elite], routes })
  fireEvent.press(screen.getByText('Blow at your phone, or tap the candle'))
  fireEvent.press(screen.getByText('Open my surprise'))
  await happens(birthdayIssueCoupon.failure({ errorCode }))
  expect(screen.getByText(next)).toBeTruthy()
})
