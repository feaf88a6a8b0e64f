import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { sendRequest } from '@/core/state/defineRequest'
import { startStore } from '../../../scripts/jest/startStore'
import { billDetection } from './state'

jest.mock('@/core/network/makeNetworkCall')

test.each([
  [{ dueAmount: 250.756 }, { dueAmount: 250.76 }],
  [{ dueAmount: 0.001 }, { dueAmount: 0 }],
  [{ balanceAmount: 12 }, { balanceAmount: 12 }],
])('the bill %j is read as %j', async (data, response) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data } } as never)
  const { store } = startStore(() => null)
  const account = { serviceTypeCode: 'FEWA', accountNumber: '1' }
  expect(await sendRequest(store.dispatch, billDetection, account)).toEqual({ ok: true, response })
})
