import { screen, userEvent } from '@testing-library/react-native'
import { ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION } from '@/core/navigation/routeNames'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { sendRequest } from '@/core/state/defineRequest'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { startStore } from '../../../../scripts/jest/startStore'
import PimChildGoalsScreen from './child/goals/screens/PimChildGoalsScreen'
import { ActivationTracker } from './child/home/components/ActivationTracker'
import {
  pimChildFetchAccountDetails,
  pimChildReducer,
  pimChildRequestGoalTopUp,
  pimChildViewGoals,
} from './child/state'
import PimParentChildAccountScreen from './parent/account/screens/PimParentChildAccountScreen'
import { ozaPimNotifications, pimChildCards } from './parent/state'

jest.mock('@/core/network/makeNetworkCall')

test.each([
  [undefined, false],
  ['ACTIVE', false],
  ['PENDING_ACTIVATION', true],
])('a parent learns of an account with the status %s that it isn’t active: %s', async (status, waits) => {
  const productDetails = { accountNo: '1', customerCif: '2', customerName: 'Zayed', status }
  const { happens } = renderScreen(PimParentChildAccountScreen as never, { params: { productDetails } })
  await happens(pimChildCards.success({}))
  await happens(ozaPimNotifications.success([]))
  expect(Boolean(screen.queryByText('This account isn’t active yet'))).toBe(waits)
  expect(Boolean(screen.queryByText('Requests'))).toBe(!waits)
})

test('a child with missing documents is led to the upload', async () => {
  const accountStatusDto = { bpmStatus: 'EFR_SUBMIT_DOCS' }
  renderScreen(ActivationTracker as never, {
    given: [pimChildFetchAccountDetails.success({ accountStatusDto })],
    routes: [ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION],
  })
  await userEvent.press(screen.getByText('Send my documents'))
  expect(screen.getByText(ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION)).toBeTruthy()
})

test('a closed goal counts as reached unless the bank returns that it was given up', async () => {
  const goal = { goalAmount: 100, availableBalance: 0, status: 'CLOSED' as const, number: '', currency: 'AED' }
  const { happens } = renderScreen(PimChildGoalsScreen as never)
  await happens(
    pimChildViewGoals.success([
      { ...goal, accountNumber: '1', goalName: 'Bike' },
      { ...goal, accountNumber: '2', goalName: 'Atlas', isAchieved: false },
    ]),
  )
  expect([screen.getAllByText('Reached'), screen.getAllByText('Closed')]).toMatchObject([{ length: 1 }, { length: 1 }])
})

test('a goal’s top-up succeeds even if the response has no data', async () => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { status: 'success' } } as never)
  const order = { serviceType: 'WITHIN_CIF', fromAccount: '1', toAccount: '2', amount: '5' } as const
  const outcome = await sendRequest(
    startStore(pimChildReducer).store.dispatch,
    pimChildRequestGoalTopUp,
    order as never,
  )
  expect(outcome).toEqual({ ok: true, response: {} })
})
