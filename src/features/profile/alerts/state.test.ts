import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { transactionAlertsReducer, updateTransactionAlertPreferences } from './state'

jest.mock('@/core/network/makeNetworkCall')

test.each([
  [{ status: 'success' }, true],
  [{ status: 'pending' }, false],
  [{}, false],
])('alerts are saved if the bank responds %j: %s', async (data, isSaved) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { status: 'success', data } } as never)
  const { updatePreferences } = await startStore(transactionAlertsReducer).after(
    updateTransactionAlertPreferences.request({}),
  )
  expect(Boolean(updatePreferences.response)).toBe(isSaved)
})
