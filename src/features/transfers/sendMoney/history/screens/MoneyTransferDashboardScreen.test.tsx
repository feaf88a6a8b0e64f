import { act } from '@testing-library/react-native'
import { refetchers } from '@/core/state/defineRequest'
import type { Screen } from '@/core/navigation/screens'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { PAY_LATER } from '../../../shared/vocabulary'
import { transactionListRequest } from '../state'
import type { Transaction } from '../types'
import MoneyTransferDashboardScreen from './MoneyTransferDashboardScreen'

const mockRendered = new Set<string>()
jest.mock('../components/ScheduledCard', () => ({
  ScheduledCard: ({ transaction, isReloading }: { transaction: Transaction; isReloading: boolean }) => {
    mockRendered.add(`${transaction.status} ${isReloading ? 'disabled' : 'enabled'}`)
    return null
  },
}))

test('a cancelled transfer can’t be pressed until the list shows it as cancelled', async () => {
  const transfer = { transactionReferenceNo: '1', orderType: 'FT', amount: 5, transactionCurrency: 'AED' }
  const { happens } = renderScreen(MoneyTransferDashboardScreen as Screen, { params: { orderType: PAY_LATER } })
  await happens(transactionListRequest.success([{ ...transfer, status: 'SCHEDULED' }]))
  mockRendered.clear()
  act(() => refetchers.get(transactionListRequest.request.type)?.forEach((refetch) => refetch()))
  await happens(transactionListRequest.success([{ ...transfer, status: 'CANCELLED' }]))
  expect([...mockRendered]).toEqual(['SCHEDULED disabled', 'CANCELLED enabled'])
})
