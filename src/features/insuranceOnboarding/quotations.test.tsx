import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import {
  ROUTE_CMN_MESSAGE,
  ROUTE_INSURANCE_HOME_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS,
  ROUTE_POSTLOGIN_OTP,
} from '@/core/navigation/routeNames'
import type { OtpConfig } from '@/features/access/otp/state'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import HomeRetrievedQuoteScreen from './home/screens/HomeRetrievedQuoteScreen'
import HomePaymentSummaryScreen from './home/screens/HomePaymentSummaryScreen'
import HomeContentValueScreen from './home/screens/HomeContentValueScreen'
import {
  generateQuote,
  getQuote,
  selectCoverDetail,
  selectDomesticHelper,
  selectHomeContents,
  setHomeInJourney,
  updateDomesticHelpers,
} from './home/state'
import MotorCustomerDetailsScreen from './motor/screens/MotorCustomerDetailsScreen'
import MotorLandingScreen from './motor/screens/MotorLandingScreen'
import MotorSavedQuoteScreen from './motor/screens/MotorSavedQuoteScreen'
import { motorRetrieveQuotes } from './motor/state'
import PetPaymentSummaryScreen from './pet/screens/PetPaymentSummaryScreen'
import { petPrice, savePetJourney, selectPetQuote } from './pet/state'
import { canPay } from './shared/components/PaymentStep'
import { paymentOption, userProfile } from './shared/state'

const Params = ({ route }: { route: { params?: object } }) => (
  <Text testID="params">{JSON.stringify(route.params)}</Text>
)
const paramsThere = async () => JSON.parse((await screen.findByTestId('params')).props.children)
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text))

test('a saved quotation for a car shows the current price, and continues with it', async () => {
  const priced = (actualPremiumTotalCost: number) => ({
    quoteId: 'MQ1',
    plans: [{ planId: 'TPL', name: 'Liability', actualPremium: 0, actualPremiumVat: 0, actualPremiumTotalCost }],
  })
  const { happens } = renderScreen(MotorSavedQuoteScreen as never, {
    params: { quote: priced(787.5) },
    screens: { [ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION]: Params },
  })
  expect(screen.getByText('AED 787.50')).toBeTruthy()
  await happens(motorRetrieveQuotes.success([priced(913.5)]))
  expect(screen.getByText('AED 913.50')).toBeTruthy()
  press('See the plans')
  expect((await paramsThere()).quote).toEqual(priced(913.5))
})

test('the latest quotation for a home is found by any of its earlier ids', async () => {
  renderScreen(HomeRetrievedQuoteScreen as never, {
    params: { selectedQuotation: { quoteId: 'H1', propertyType: 'VILLA' } },
    given: [
      selectDomesticHelper({ H1: { quoteId: 'H2', domesticHelpers: 1 } }),
      selectDomesticHelper({ H2: { quoteId: 'H3', domesticHelpers: 2 } }),
      selectDomesticHelper({ H3: { quoteId: 'H3', domesticHelpers: 3 } }),
    ],
    screens: { [ROUTE_INSURANCE_HOME_QUOTATION]: Params },
  })
  press('Continue with this quote')
  expect(await paramsThere()).toMatchObject({ quoteId: 'H3', insured: { propertyType: 'VILLA', domesticHelpers: 3 } })
})

test.each([
  [{ errorCode: 'H-1' }, 'opens without them', /"lacksHelpers":true/],
  [{ errorCode: null, isLost: true }, 'does not open', /^$/],
])('if adding the helpers again ends with %j, the quotation %s', async (failure, _, params) => {
  const { happens } = renderScreen(HomeContentValueScreen, {
    given: [
      selectCoverDetail({ covers: ['HomeContent'] }),
      selectHomeContents({ valOfHomeContent: 75_000 }),
      setHomeInJourney({ quoteId: 'H1', domesticHelpers: 2 }),
    ],
    routes: [ROUTE_CMN_MESSAGE],
    screens: { [ROUTE_INSURANCE_HOME_QUOTATION]: Params },
  })
  press('Continue')
  await happens(generateQuote.success({}))
  await happens(updateDomesticHelpers.failure(failure))
  expect(screen.queryByTestId('params')?.props.children ?? '').toMatch(params)
})

test('nobody applies for motor insurance without the two consents, wherever they come from', async () => {
  renderScreen(MotorLandingScreen as never, {
    screens: { [ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN]: Params },
  })
  press('Apply now')
  expect(screen.queryByTestId('params')).toBeNull()
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box)
  press('Apply now')
  expect(await paramsThere()).toEqual({ hasAgreed: true })
})

test('a driver’s age is validated, even if the date of birth comes from the profile', async () => {
  const { happens } = renderScreen(MotorCustomerDetailsScreen as never, {
    routes: [ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS],
  })
  await happens(userProfile.success({ name: 'Omar Haddad', birthday: '1940-05-20' }))
  press('Continue')
  expect(screen.getByText('Motor insurance is for people from 18 to 74 years old')).toBeTruthy()
})

test('a name from the bank can have a hyphen, as long as the customer doesn’t change it', async () => {
  const { happens } = renderScreen(MotorCustomerDetailsScreen as never)
  await happens(userProfile.success({ name: 'Anne-Marie O’Brien', birthday: '1990-05-20' }))
  press('Continue')
  expect(screen.queryByText('Use English letters and spaces only')).toBeNull()
  fireEvent.changeText(screen.getByLabelText('Full name'), 'Anne-Marie Haddad')
  expect(screen.getByText('Use English letters and spaces only')).toBeTruthy()
})

test('input for a dependant is not kept for the customer', async () => {
  const { happens } = renderScreen(MotorCustomerDetailsScreen as never)
  await happens(userProfile.success({ name: 'Omar Haddad', birthday: '1990-05-20' }))
  press('Yes')
  fireEvent.changeText(screen.getByLabelText('Full name'), 'Layla Haddad')
  press('No')
  expect(screen.getByDisplayValue('Omar Haddad')).toBeTruthy()
  expect(screen.queryByText('This is required')).toBeNull()
})

const chosenPlan = [
  savePetJourney({ petId: 5, name: 'Rex' }),
  selectPetQuote({ quoteId: 'PQ5', plan: { id: 'CARE', premiumIncVAT: 640 }, promoCode: 'PAWS10' }),
]

test.each([
  [{ errorCode: 'P-2' }, /choose your cover again/],
  [{ errorCode: null, isUnheard: true }, /check your connection/],
])('after %j instead of a price, the page shows %s', async (failure, words) => {
  const { happens } = renderScreen(PetPaymentSummaryScreen, { given: chosenPlan })
  await happens(petPrice.failure(failure))
  expect(screen.getByText(words)).toBeTruthy()
})

const payer = { accountNumber: '1', accountType: 'Current', availableBalance: 5000, currency: 'AED' }

test.each([
  [{ ...payer, availableBalance: 400 }, false],
  [{ ...payer, availableBalance: 400, currency: 'USD' }, true],
  [{ ...payer, availableBalance: undefined }, true],
  [undefined, false],
])('with the account %j, a premium of AED 500 can be paid: %s', (source, can) => expect(canPay(source, 500)).toBe(can))

test('a premium that has changed is shown first, and paid with the next press', async () => {
  const { happens } = renderScreen(PetPaymentSummaryScreen, {
    given: chosenPlan,
    routes: [ROUTE_POSTLOGIN_OTP],
  })
  const costs = (premiumIncVAT: number) => happens(petPrice.success({ premiumIncVAT }))
  await costs(640)
  await happens(paymentOption.success({ accounts: [payer] }))
  fireEvent.press(screen.getByRole('checkbox'))
  press('Pay AED 640.00')
  press('Confirm')
  await costs(700)
  expect(screen.getByText(/The price has changed/)).toBeTruthy()
  await costs(700)
  press('Pay AED 700.00')
  press('Confirm')
  await costs(700)
  expect(await screen.findByText(ROUTE_POSTLOGIN_OTP)).toBeTruthy()
})

test('a premium that is no longer offered on confirmation is not paid', async () => {
  const { happens } = renderScreen(PetPaymentSummaryScreen, { given: chosenPlan, routes: [ROUTE_POSTLOGIN_OTP] })
  await happens(petPrice.success({ premiumIncVAT: 640 }))
  await happens(paymentOption.success({ accounts: [payer] }))
  fireEvent.press(screen.getByRole('checkbox'))
  press('Pay AED 640.00')
  press('Confirm')
  await happens(petPrice.failure({ errorCode: 'P-2' }))
  // After an error in the bank's systems, the cover may still be offered.
  await happens(petPrice.failure({ errorCode: 'TIMEOUT' }))
  expect(screen.queryByText(/choose your cover again/)).toBeNull()
  press('Try again')
  await happens(petPrice.failure({ errorCode: 'P-2' }))
  expect(screen.getByText(/choose your cover again/)).toBeTruthy()
})

test('if every response has a new id for the same premium, the latest id is paid', async () => {
  const Ordered = ({ route }: { route: { params?: { otpConfig: OtpConfig } } }) => (
    <Params route={{ params: route.params?.otpConfig.order?.() }} />
  )
  const { happens } = renderScreen(HomePaymentSummaryScreen as never, {
    params: { quoteId: 'H1' },
    screens: { [ROUTE_POSTLOGIN_OTP]: Ordered },
  })
  const quote = (premiumId: string) =>
    happens(getQuote.success({ quoteId: 'H1', quotePremiums: [{ premiumId, total: 574.88 }] }))
  await quote('P1')
  await happens(paymentOption.success({ accounts: [payer] }))
  fireEvent.press(screen.getByRole('checkbox'))
  press('Pay AED 574.88')
  press('Confirm')
  await quote('P2')
  expect((await paramsThere()).payload).toMatchObject({ quoteId: 'H1', premiumId: 'P2' })
})
