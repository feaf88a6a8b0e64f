import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../scripts/jest/startStore'
import { CASH_CONVERSION, fetchOrvanaToCashRate, rewardsReducer } from './state'

jest.mock('@/core/network/makeNetworkCall')

const terms = { exchangeRate: 200, minimumValue: 0, maximumValue: 9000 }

test.each([
  [{}, null],
  [{ ...terms, exchangeRate: 0 }, null],
  [{ ...terms, maximumValue: undefined }, null],
  [terms, { ...terms, roundTo: 1 }],
])('of the terms %j the customer is offered %j', async (data, expected) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data } } as never)
  const { payToCard } = await startStore(rewardsReducer).after(
    fetchOrvanaToCashRate.request({ conversionType: CASH_CONVERSION }),
  )
  const { response, error } = payToCard.fetchOrvanaToCashRate
  expect([response, Boolean(error)]).toEqual([expected, !expected])
})
