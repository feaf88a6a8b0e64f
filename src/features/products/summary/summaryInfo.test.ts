import { ProductType } from '@/core/components/products/productTypes'
import { getProgressBarInfo, getSummaryInfo, isProductMatured, ProductMaturity } from './summaryInfo'

const { Deposit, Insurance, Account } = ProductType
const t = (key: string) => key.split('.').at(-1) ?? ''

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-11') }))
afterEach(() => jest.useRealTimers())

test.each([
  ['is half over', '2026-06-01', '2026-06-21', ProductMaturity.NOT_MATURE, { message: '10 days', progress: 0.5 }],
  ['has ended', '2026-01-01', '2026-06-10', ProductMaturity.MATURE, null],
  ['ends before it begins', '2026-12-01', '2026-11-01', ProductMaturity.NOT_MATURE, null],
  ['has no end', '2026-01-01', '', ProductMaturity.NONE, null],
])('a deposit that %s', (_, depositDate, maturityDate, maturity, progress) => {
  const deposit = { depositDate, maturityDate }
  expect(isProductMatured(Deposit, deposit)).toBe(maturity)
  expect(
    getProgressBarInfo(Deposit, deposit, (_: string, values?: Record<string, unknown>) => `${values?.count} days`),
  ).toEqual(progress)
})

test('a policy never matures, and an account has no term', () => {
  expect(isProductMatured(Insurance, { daysToPolicyExpiry: 0 })).toBe(ProductMaturity.NONE)
  expect(isProductMatured(Insurance, { daysToPolicyExpiry: 3 })).toBe(ProductMaturity.NOT_MATURE)
  expect(isProductMatured(Account, {})).toBeUndefined()
})

test('only a life insurance’s cover has texts by segment, and without a cover there is no headline', () => {
  const heading = (product: string, insuranceCover?: number) =>
    getSummaryInfo({ product, insuranceCover }, Insurance, t, undefined, () => 'Takaful').heading
  expect([heading('Life Insurance', 1), heading('Motor Insurance', 1), heading('Life Insurance')]).toEqual([
    'Takaful',
    'insuranceCover',
    undefined,
  ])
})
