import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR } from '@/core/navigation/routeNames'
import { selectSession } from '@/core/session/sessionActions'
import { insuranceRenewal } from '@/features/products/holdings/state'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import InsuranceMarketplaceScreen from '../marketplace/screens/InsuranceMarketplaceScreen'
import { paidRenewals } from '../motor/state'
import MotorRenewLandingScreen from './screens/MotorRenewLandingScreen'
import { motorRenewQuote, triggerMotorRenewLead } from './state'
import { useInsuranceRenewal } from './useInsuranceRenewal'

const due = (...days: number[]) =>
  insuranceRenewal.success({
    vehicleRenewalEligibleList: days.map((daysToPolicyExpiry, at) => ({
      policyNumber: `M${at + 1}`,
      quoteExists: false,
      simplifiedJourney: true,
      daysToPolicyExpiry,
      vehicleMake: 'Falcon',
      vehicleModel: 'Breeze',
    })),
  })

const given = [selectSession({ restrictedActions: [] })]

function Renewals() {
  const { vehicles, beingIssued } = useInsuranceRenewal()
  return (
    <>
      <Text>{`Due: ${vehicles.map((one) => one.renewalStartDate)}`}</Text>
      <Text>{`Issued: ${beingIssued.map((one) => one.policyNumber)}`}</Text>
    </>
  )
}

beforeEach(() => void jest.useFakeTimers({ now: Date.parse('2026-12-27T19:59:00Z') }))
afterEach(() => void jest.useRealTimers())

test('a renewal starts on the day after the policy ends, even if the page is open past midnight', async () => {
  const { happens } = renderScreen(Renewals, { given })
  await happens(paidRenewals.success([]))
  await happens(due(20))
  expect(screen.getByText('Due: 2027-01-17')).toBeTruthy()
  await act(async () => void jest.advanceTimersByTime(120_000))
  // The number of days left was loaded yesterday, so it doesn't count any more.
  expect(screen.getByText('Due: ')).toBeTruthy()
  await happens(due(19))
  expect(screen.getByText('Due: 2027-01-17')).toBeTruthy()
})

test.each([
  ['that was paid is not offered until the policy’s end date changes', 20, false, 'Due: ', 'Issued: M1'],
  ['that was paid is offered again for the following year', 380, false, 'Due: 2028-01-12', 'Issued: '],
  ['whose payment was lost is still offered', 20, true, 'Due: 2027-01-17', 'Issued: '],
])('a renewal %s', async (_, days, isUnsure, offered, issued) => {
  const { happens } = renderScreen(Renewals, { given })
  await happens(due(days))
  // Nothing is offered before the renewals paid on this phone have been loaded.
  expect(screen.getByText('Due: ')).toBeTruthy()
  await happens(paidRenewals.success([{ customer: '', renews: 'M1', renewalStartDate: '2027-01-17', isUnsure }]))
  expect(screen.getByText(offered)).toBeTruthy()
  expect(screen.getByText(issued)).toBeTruthy()
})

test.each([20, -2])('%i days before its end, a policy whose renewal may be paid shows a warning', async (days) => {
  const { happens } = renderScreen(MotorRenewLandingScreen, { given, params: { policyNumber: 'M1' } })
  await happens(paidRenewals.success([{ customer: '', renews: 'M1', renewalStartDate: '2027-01-17', isUnsure: true }]))
  await happens(due(days))
  expect(screen.getByText(/You may have paid for this renewal already/)).toBeTruthy()
})

test('the insurance team is asked to call about a policy whose renewal the insurer doesn’t price', async () => {
  const { sent, happens } = renderScreen(MotorRenewLandingScreen, {
    given,
    params: { policyNumber: 'M1' },
    routes: [ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR],
  })
  await happens(paidRenewals.success([]))
  await happens(due(20))
  fireEvent.press(screen.getByText('Continue'))
  await happens(motorRenewQuote.failure({ errorCode: 'MI-4001' }))
  expect(await screen.findByText(ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR)).toBeTruthy()
  expect(sent.filter(triggerMotorRenewLead.request.match).map(({ payload }) => payload)).toEqual(['M1'])
})

test('the marketplace counts only the policies that can still be renewed', async () => {
  const { happens } = renderScreen(InsuranceMarketplaceScreen as never, { given })
  await happens(paidRenewals.success([]))
  await happens(due(20, 0, -12))
  expect(screen.getByText('2 due')).toBeTruthy()
})
