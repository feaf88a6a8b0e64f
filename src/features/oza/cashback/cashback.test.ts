import { CashbackCalculationKeys, getCashbackActionKeys, isFullyEarned } from './campaign'
import { cashbackReducer, resetTotalCashbackCheckStatus, setTotalCashbackCheckStatus } from './state'

const { VTC, INSURANCE, QR, DEBIT_CARD } = CashbackCalculationKeys

const totalOf = (...values: number[]) => {
  const reports = [VTC, INSURANCE, QR, DEBIT_CARD].slice(0, values.length)
  const actions = reports.map((key, at) => setTotalCashbackCheckStatus({ status: true, value: values[at]! }, key))
  return actions.reduce(cashbackReducer, cashbackReducer(undefined, { type: '' })).totalCashback
}

test.each([
  ['every product has reported', [50, 0, 25, 0], 'CALCULATED', 75],
  ['one product is unknown', [50, 0, 25, -1], 'CALCULATED', -1],
  ['one product is missing', [50, 0, 25], 'NOT_SET', -1],
])('the total when %s', (_, values, status, totalCashbackValue) =>
  expect(totalOf(...values)).toMatchObject({ status, totalCashbackValue }),
)

test('resetting the total clears every reported cashback', () => {
  const reported = cashbackReducer(undefined, setTotalCashbackCheckStatus({ status: true, value: 5 }, VTC))
  expect(cashbackReducer(reported, resetTotalCashbackCheckStatus()).totalCashback).toEqual(totalOf())
})

test.each([
  [3000, 3000, true],
  [2999.99, 3000, false],
  [-1, -1, false],
])('%s of %s spent earns the cashback: %s', (totalSpent, eligibilityAmount, earned) =>
  expect(isFullyEarned({ totalSpent, eligibilityAmount })).toBe(earned),
)

test('a key of the total is no product', () => expect(getCashbackActionKeys('debitCard')).toEqual([]))
