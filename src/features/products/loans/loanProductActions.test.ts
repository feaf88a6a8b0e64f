import { ACTION_OPTIONS } from '../shared/productActions'
import { getLoansActionItems, loanAmortizationChartEntry, loanDetails } from './loanProductActions'

const t = (key: string) => key

test('only some loans can be postponed, and a missing rate shows no per cent sign', () => {
  const canBePostponed = (assetCode: string) =>
    !getLoansActionItems({ assetCode }, t).find(({ key }) => key === ACTION_OPTIONS.POSTPONE_INSTALMENT)?.hideAction
  expect([canBePostponed('PLEX'), canBePostponed('HOME')]).toEqual([true, false])
  const rate = (interestRate?: number) => loanDetails(t, { interestRate }).at(-1)?.detail
  expect([rate(3.99), rate()]).toEqual(['3.99%', ''])
})

test('an instalment shows its number unchanged and its amounts as money', () => {
  const entry = { currency: 'AED', installmentNumber: 12, dueDate: '2026-07-01', principal: 1200, interestAmount: 9 }
  expect(loanAmortizationChartEntry(t, entry).map(({ detail }) => detail)).toEqual([
    '12',
    '01/07/2026',
    'AED\u00a01,200.00',
    'AED\u00a09.00',
    '',
  ])
})
