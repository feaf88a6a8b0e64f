import { bankToday } from '@/core/utils/dates'
import { byDay, narrowed, signedAmount, usualPeriod } from './transactionQuery'

test.each([
  [{ tranType: 'C', amount: 500, currency: 'KWD' }, '+KWD\u00a0500.000'],
  [{ tranType: 'D', amount: '-45.1' }, '-AED\u00a045.10'],
  [{ amount: 45 }, '-AED\u00a045.00'],
  [{ amount: -45 }, '+AED\u00a045.00'],
  [{ tranType: 'C' }, ''],
])('%j shows as "%s"', (entry, text) => expect(signedAmount(entry, 'AED')).toBe(text))

test('a transaction repeated on the next page is removed, a fee with the same number is not', () => {
  const taxi = { transactionId: 'T1', tranDate: '2026-06-15', amount: 30, runningBalance: 970 }
  const fee = { ...taxi, amount: 1, runningBalance: 969 }
  const older = { transactionId: 'T0', tranDate: '2026-06-14', amount: 30 }
  expect(byDay([fee, taxi, { ...taxi }, older])).toEqual([
    { key: '2026-06-15', data: [fee, taxi] },
    { key: '2026-06-14', data: [older] },
  ])
})

test.each(['taxi', '1,250.5', '١٬٢٥٠٫٥', '-1250', '\u2066-AED 1,250.50\u2069', 'TAXI 14 '])(
  '"%s" finds a ride',
  (search) => {
    const ride = { tranDate: '2026-06-15', description: 'Taxi 14', amount: 1250.5 }
    const other = { tranDate: '2026-06-15', description: 'Bakery', amount: 125 }
    expect(narrowed([ride, other], { from: '2026-06-01', to: '2026-06-30', search }, String)).toEqual([ride])
  },
)

test('the search matches the translated category, however it is spelled', () => {
  const shopping = { tranDate: '2026-06-15', description: 'Palm Grove', category: 'GROCERIES', amount: 45 }
  const period = { from: '2026-06-01', to: '2026-06-30', search: 'بقاله' }
  expect(narrowed([shopping], period, (word) => (word === 'GROCERIES' ? 'بقالة' : ''))).toEqual([shopping])
})

test('the search matches a name in the description, however it is spelled', () => {
  const transfer = { tranDate: '2026-06-15', description: 'Transfer to أحمد' }
  expect(narrowed([transfer], { from: '2026-06-01', to: '2026-06-30', search: 'احمد' }, String)).toEqual([transfer])
})

test.each([
  [-18950, '18,950'],
  [500, 'KWD 500.000'],
])('an amount of %d is found as "%s"', (amount, search) => {
  const payment = { tranDate: '2026-06-15', amount }
  expect(narrowed([payment], { from: '2026-06-01', to: '2026-06-30', search }, String)).toEqual([payment])
})

test('transactions with a time are grouped under their day, and included in a period that ends on it', () => {
  const entries = [{ tranDate: '2026-06-15T18:40:00' }, { tranDate: '2026-06-15 09:05' }, { tranDate: '2026-06-15' }]
  expect(byDay(entries)).toEqual([{ key: '2026-06-15', data: entries }])
  expect(narrowed(entries, { from: '2026-06-01', to: '2026-06-15', search: '' }, String)).toEqual(entries)
})

test('the usual period includes the current day in the UAE, wherever the phone is', () => {
  jest.useFakeTimers({ now: new Date('2026-06-15T20:30:00Z') })
  expect(usualPeriod(bankToday())).toMatchObject({ from: '2026-03-16', to: '2026-06-16' })
  jest.useRealTimers()
})
