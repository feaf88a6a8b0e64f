import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../scripts/jest/startStore'
import { CASH_CONVERSION, fetchOrvanaToCashRate, fetchVoucherRates, rewardsReducer } from './state'

jest.mock('@/core/network/makeNetworkCall')

const terms = { exchangeRate: 200, minimumValue: 0, maximumValue: 9000 }
const { maximumValue: _most, ...withoutMaximum } = terms
const known = { exchangeRate: 20, minimumValue: 2000 }

const answer = (data: unknown) => jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data } } as never)

test.each([
  [{}, undefined, null],
  [{ ...terms, exchangeRate: 0 }, undefined, null],
  [undefined, known, null],
  [terms, undefined, { ...terms, roundTo: 1 }],
  [withoutMaximum, undefined, { ...withoutMaximum, roundTo: 1 }],
  [{ minimumValue: 3000 }, known, { exchangeRate: 20, minimumValue: 3000, roundTo: 1 }],
])('for the terms %j, with %j from the content system, the result is %j', async (data, knownTerms, expected) => {
  answer(data)
  const { payToCard } = await startStore(rewardsReducer).after(
    fetchOrvanaToCashRate.request({ conversionType: CASH_CONVERSION, known: knownTerms }),
  )
  const { response, error } = payToCard.fetchOrvanaToCashRate
  expect([response, Boolean(error)]).toEqual([expected, !expected])
})

const voucher = { voucherId: '1', amount: 50, points: 10_000 }

test.each([
  [[], []],
  [[voucher, { voucherId: '2' }], [voucher]],
  [[{ denomination: 50 }], null],
])('from the vouchers %j the customer can choose %j', async (data, expected) => {
  answer(data)
  const { voucherRedeem } = await startStore(rewardsReducer).after(
    fetchVoucherRates.request({ conversionType: 'VOUCHER' }),
  )
  expect(voucherRedeem.fetchVoucherRates.response).toEqual(expected)
})
