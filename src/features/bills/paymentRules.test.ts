import { translate as t } from '@/core/i18n/texts'
import { amountProblem } from '@/core/journey/amountRules'
import type { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { feeOf, shownNumber } from './billerCodes'
import { getBillerData, getOutstandingForPostpaidMsg, payableServices } from './billerLookups'
import {
  amountRulesOf,
  billerPaymentRules,
  canBePaid,
  exceededLimit,
  isAccepted,
  isPayable,
  paymentOf,
} from './paymentRules'
import { arrangeServiceTypes } from './serviceTypes'
import type { BillerService } from './types'

const rulesOf = (serviceTypeCode: string, more: Partial<BillerService> = {}) =>
  billerPaymentRules(serviceTypeCode, { serviceTypeCode, minAmount: '10', maxAmount: '5000', ...more })

const partly = rulesOf('DEWA', { partialPayment: true })
const noExcess = rulesOf('SEWA', { partialPayment: true, overPayment: false })
const wholeBill = rulesOf('FEWA')
const toll = rulesOf('SALIK', { partialPayment: false, multipleOf: 50 })
const prepaid = rulesOf('DUPG', { partialPayment: false })

test.each([
  [undefined, true],
  ['ACTIVE', true],
  ['IN_COOLING_PERIOD', false],
  ['DRAFT', false],
  ['INACTIVE', false],
])('a saved biller with the status %s can be paid: %s', (status, expected) =>
  expect(isPayable({ status: status as BeneficiaryStatus })).toBe(expected),
)

test.each([
  ['a bill in full only, with nothing due', wholeBill, { dueAmount: 0 }, false],
  ['a bill in full only, with something due', wholeBill, { dueAmount: 0.5 }, true],
  ['a bill ahead of time', partly, { dueAmount: -12 }, true],
  ['a bill ahead of time that takes no excess', noExcess, { dueAmount: 0 }, false],
  ['an empty prepaid account', toll, { balanceAmount: 0 }, true],
  ['a bill of which nobody knows the amount', noExcess, {}, true],
  ['one that is taken in full only', wholeBill, {}, false],
])('can one pay %s', (_, rules, bill, expected) => expect(canBePaid(rules, bill)).toBe(expected))

test.each([
  ['a bill that is taken in full only, and is lower', wholeBill, 478, false],
  ['a bill that is taken in full only, and is paid', wholeBill, 0, false],
  ['a lower bill that takes no excess', noExcess, 478, false],
  ['a higher bill that can be paid in part', noExcess, 900, true],
  ['a bill that is paid, but can be paid ahead of time', partly, 0, true],
  ['a bill of which nobody knows the amount', wholeBill, undefined, true],
])('AED 518 for %s is accepted: %s', (_, rules, dueAmount, expected) =>
  expect(isAccepted(rules, { dueAmount }, 518)).toBe(expected),
)

test.each([
  [toll, 0, '120', undefined, 'multipleOf'],
  [toll, 0, '150', undefined, undefined],
  [prepaid, 0, '10.5', undefined, 'decimals'],
  [partly, 200, '3000.01', 3000, 'max'],
  [partly, 200, '5000.01', 8000, 'max'],
  [partly, 200, '9.99', undefined, 'min'],
  [partly, 4.2, '4.20', undefined, undefined],
  [noExcess, 200, '200.01', undefined, 'max'],
  [wholeBill, 250.75, '250.75', 3000, undefined],
])('amount %#', (rules, dueAmount, typed, currentAvailableAmount, problem) =>
  expect(amountProblem(typed, amountRulesOf(rules, { dueAmount }, { currentAvailableAmount }))).toBe(problem),
)

test.each([
  [partly, { currentAvailableCount: 0, currentAvailableAmount: 900 }, 'count'],
  [partly, { currentAvailableCount: 2, currentAvailableAmount: 0 }, 'amount'],
  [partly, { currentAvailableCount: 2, currentAvailableAmount: 100 }, undefined],
  [wholeBill, { currentAvailableCount: 2, currentAvailableAmount: 100 }, 'amount'],
  [wholeBill, null, undefined],
])('limit %#', (rules, limits, exceeded) =>
  expect(exceededLimit(amountRulesOf(rules, { dueAmount: 250 }, limits), limits)).toBe(exceeded),
)

test.each([
  ['DEWA', '2060570744', '2060570744'],
  ['PMTO', '4000123412345678', '**** 5678'],
])('the number of a saved %s account %s is shown as %s', (serviceTypeCode, accountNumber, shown) =>
  expect(shownNumber({ serviceTypeCode, accountNumber })).toBe(shown),
)

test('the fee begins at 50 dirhams, with one biller only', () =>
  expect([feeOf('SEWA', 49.99), feeOf('SEWA', 50), feeOf('DEWA', 50)]).toEqual([0, 10, 0]))

test('an account in credit shows the amount', () =>
  expect(getOutstandingForPostpaidMsg({ amount: -12.5, t })).toMatchObject({
    title: 'Nothing is due',
    subtitle: expect.stringContaining('AED\u00a012.50 in credit'),
  }))

test('only a toll payment carries the PIN, and a card pays by its encrypted number', () => {
  const account = { accountNumber: '1', salikPinCode: 'sealed', dpRandomNumber: 'r' }
  const card = { cardNo: '4321', encryptedCardNumber: 'card-id' }
  expect(paymentOf({ account: { ...account, serviceTypeCode: 'SALIK' }, amount: 50 }, card)).toMatchObject({
    checkDigit: 'sealed',
    dpRandomNumber: 'r',
    paymentMode: 'CARD',
    debitAccountNo: 'card-id',
  })
  expect(
    paymentOf({ account: { ...account, serviceTypeCode: 'DEWA' }, amount: 5, billRefNo: '' }, { accountNumber: '7' }),
  ).toStrictEqual({ consumerId: '1', billerType: 'DEWA', paymentMode: 'ACCOUNT', paidAmount: 5, debitAccountNo: '7' })
})

describe('the catalogue', () => {
  const of = (serviceTypeCode: string, group: string) => ({
    serviceTypeCode,
    group,
    category: group,
    serviceGroup: serviceTypeCode,
  })
  const combined = { ...of('ETMP', 'telecom'), serviceGroup: 'Etisalat', subTypes: ['ETMPGSM', 'ETMPDEL'] }
  const all = [of('CCP', 'credit-card'), of('PMTO', 'credit-card'), of('DEWA', 'utility'), combined, of('SALIK', 'rta')]

  test('is sorted by group, without restricted services, and offers no card of this bank for saving', () => {
    const { rawServiceTypes, categorizedBeneficiaryServiceTypes } = arrangeServiceTypes(all, { isPMTORestrict: true })
    expect(rawServiceTypes.map((one) => one.serviceTypeCode)).toEqual(['ETMP', 'SALIK', 'DEWA', 'CCP'])
    expect(categorizedBeneficiaryServiceTypes.map((one) => one.category)).toEqual(['telecom', 'rta', 'utility'])
  })

  test('offers the subtypes of a combined entry, under its rules', () => {
    expect(payableServices([combined], t).map(({ name }) => name)).toEqual(['GSM (Postpaid mobile)', 'Landline'])
    expect(getBillerData(all, 'ETMPDEL')).toBe(combined)
  })
})
