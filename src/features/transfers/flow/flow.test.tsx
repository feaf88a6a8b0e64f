import '@/core/i18n/coreTexts'
import { translate as t } from '@/core/i18n/texts'
import { amountProblem } from '@/core/journey/amountRules'
import { shownRows } from '@/core/journey/summary'
import { ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS } from '@/core/navigation/routeNames'
import { type Beneficiary, BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { purposeId, purposeText } from '../shared/choices'
import {
  ChargeBearer,
  exchangeRateText,
  movesWithRate,
  multiplyFloats,
  quickRemitRate,
  type SourcesAnswer,
} from '../shared/vocabulary'
import { amountRulesOf, firstCurrencyOf, isShort, quoteRequestOf } from './amount'
import { getTransferResultInfo, openEndOf, outcomeOf } from './result'
import { priceRowsOf } from './review'
import { completeServices } from './services'
import { selectionOf, sourcesPathOf } from './state'
import './texts'
import { beneficiariesFor, getCurrencyInfo, isSomebodyWaiting } from './transferStepHelpers'
import { MT_STATUS } from './types'

describe('the services', () => {
  const catalogue = ['WAVA', 'DCARE', 'WYVA', 'M2M', 'LOCAL', 'QRT', 'INFT'].map((serviceTypeCode) => ({
    serviceTypeCode,
  }))
  const codes = (isOza: boolean) =>
    completeServices(catalogue, isOza)
      .map((one) => one.serviceTypeCode)
      .join(' ')

  it('are in the app’s order, without charities and with the tools last', () => {
    expect(codes(false)).toBe('INFT QRT LOCAL LOCAL-NON-AED M2M WYVA WAVA QRDASHBOARD SWIFTGPI VIEWBENEFICIARY')
    expect(codes(true)).toMatch(/^QRT INFT LOCAL /)
  })
  it('are empty when the bank offers none', () => expect(completeServices([], false)).toEqual([]))
})

it.each([
  ['LOCAL-NON-AED', '', '/INFT'],
  ['LOCAL', '', '/LOCAL?country=AE'],
  ['QRT', 'PK', '/QRT?country=PK'],
  ['QRT', 'LK', '/QRT'],
])('fetches the sources of %s %s from %s', (type, countryCode, end) =>
  expect(sourcesPathOf({ type, countryCode })).toBe(`/payments/source-accounts${end}`),
)

it('suggests the card when the bank suggests no account', () => {
  const [card, account] = [{ cardNo: '1' }, { accountNumber: '2' }]
  const source = { accounts: [account], cards: [card], suggestedAccount: {}, suggestedCard: card }
  expect(selectionOf({ data: { source } as SourcesAnswer }).source).toEqual({
    accounts: [card, account],
    suggestedAccount: card,
  })
})

describe('the beneficiaries that a transfer can pay', () => {
  const { ACTIVE, IN_COOLING_PERIOD, DRAFT } = BeneficiaryStatus
  const all = (
    [
      ['a', 'QRIN', 'IN', IN_COOLING_PERIOD],
      ['b', 'INFT', 'LK', ACTIVE],
      ['c', 'INFT', 'AE', IN_COOLING_PERIOD],
      ['d', 'INFT', 'LK', DRAFT],
      ['e', 'WAVA', 'AE', IN_COOLING_PERIOD],
      ['f', 'WAVA', 'AE', ACTIVE],
    ] as const
  ).map(
    ([id, serviceTypeCode, bankCountryISO, status]) => ({ id, serviceTypeCode, bankCountryISO, status }) as Beneficiary,
  )

  it.each([
    ['QRT', 'IN', 'a'],
    ['QRT', 'LK', 'b'],
    ['QRT', '', ''],
    ['INFT', '', 'bc'],
    ['LOCAL-NON-AED', '', 'c'],
    ['WAVA', '', 'f'],
  ])('%s %s', (type, country, ids) =>
    expect(
      beneficiariesFor(all, type, country)
        .map(({ id }) => id)
        .join(''),
    ).toBe(ids),
  )

  it.each([
    ['WAVA', true],
    ['INFT', false],
  ])('%s leaves out new beneficiaries: %s', (type, isSo) => expect(isSomebodyWaiting(all, type)).toBe(isSo))
})

it.each([
  ['QRT', 'AED', 'INR', 'AED INR', 'INR'],
  ['QRT', 'AED', 'PKR', 'PKR', 'PKR'],
  ['WYVA', 'XAU', 'AED', 'XAU', 'XAU'],
  ['WYVA', 'AED', 'USD', 'AED USD', 'USD'],
  ['WAVA', 'AED', '', 'AED', 'AED'],
  ['LOCAL', 'USD', 'USD', 'AED', 'AED'],
  ['INFT', 'AED', 'EUR', 'USD EUR', 'EUR'],
  ['LOCAL-NON-AED', 'AED', 'AED', 'USD EUR', ''],
])('offers for %s from %s to %s the currencies %s, first "%s"', (type, from, to, offered, first) => {
  const ends = { source: { currency: from }, destination: { currency: to } }
  const currencies = ['AED', 'USD', 'EUR'].map((code) => ({ code }))
  const info = getCurrencyInfo(ends, type, currencies, { country: { code: '', name: '', nativeCurrency: to } })
  expect(info.list.map(({ code }) => code).join(' ')).toBe(offered)
  expect(firstCurrencyOf({ ...ends, ...info })).toBe(first)
})

it('an account is emptied in its own currency', () => {
  const source = { accountNumber: '1', currency: 'USD' }
  const list = ['AED', 'USD'].map((code) => ({ code }))
  const choice = { source, list, defaultCurrency: list[0], destination: { currency: 'AED' } }
  const emptying = { accountNumber: '1', returnTo: ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS } as const
  expect([firstCurrencyOf(choice), firstCurrencyOf({ ...choice, emptying })]).toEqual(['AED', 'USD'])
})

it.each([
  [10.005, 1, 'AED', 10.01],
  [3, 41.2505, 'JPY', 124],
  [1, 0.0835, 'KWD', 0.08],
])('%d at %d comes to %s %d', (amount, rate, currency, sum) => expect(multiplyFloats(amount, rate, currency)).toBe(sum))

const card = { cardNo: '4321', encryptedCardNumber: 'sealed', availableCreditLimit: 500, currency: 'AED' }

it.each([
  ['WYVA', 'XAG', '50', 'min'],
  ['WYVA', 'XAU', '0.5', 'min'],
  ['LOCAL', 'AED', '0.5', 'min'],
  ['WAVA', 'AED', '0.5', undefined],
  ['QRT', 'IDR', '1000.5', 'decimals'],
  ['QRT', 'INR', '600', undefined],
  ['QRT', 'AED', '600', 'available'],
])('the problem with a %s transfer of %s %s is %s', (serviceTypeCode, currency, amount, problem) =>
  expect(amountProblem(amount, amountRulesOf({ serviceTypeCode, source: card }, currency))).toBe(problem),
)

it('quotes a card by its encrypted number, and checks the debit against its limit', () => {
  const request = quoteRequestOf({ serviceTypeCode: 'LOCAL-NON-AED', source: card }, { amount: '1', currency: 'USD' })
  expect(request).toMatchObject({ accountNumber: 'sealed', transactionType: 'INFT' })
  expect([500, 500.01].map((debit) => isShort(card, debit))).toEqual([false, true])
})

it.each([
  [0.0445, 'INR', '1\u00a0AED = 22.47191\u00a0INR'],
  [75.1234567, 'PKR', '1\u00a0AED = 75.123456\u00a0PKR'],
  [0.0642, 'PHP', '1\u00a0PHP = 0.0642\u00a0AED'],
])('writes the rate %d to %s', (rate, currency, text) => expect(quickRemitRate(rate, 'AED', currency)).toBe(text))

it.each([
  ['XAU', 12_345.67, 'AED', 'XAU\u00a01.00 = AED\u00a012,345.67'],
  ['AED', 1 / 9602, 'XAU', 'XAU\u00a01.00 = AED\u00a09,602.00'],
  ['INR', 0.04412, 'AED', 'AED\u00a01.00 = INR\u00a022.6655'],
  ['USD', '3.69', 'AED', 'USD\u00a01.00 = AED\u00a03.69'],
])('writes the price of one %s, %d, with the stronger currency first', (one, rate, other, text) =>
  expect(exchangeRateText(one, rate, other)).toBe(text),
)

const dollars = { accountNumber: '1', currency: 'USD' }
const byWhoBearsThem = { [ChargeBearer.SENDER]: 1.05 }

it.each([
  ['of who bears them', 'LOCAL', card, { chargesByBearer: byWhoBearsThem }, ['AED 100.00', 'AED 1.05', 'AED 101.05']],
  ['by their own figure', 'QRT', card, { chargeAmount: 15.75 }, ['AED 84.25', 'AED 15.75', 'AED 100.00']],
  ['by the rest', 'QRT', dollars, { amountWithOutCharge: 95.7 }, ['USD 95.70', 'USD 4.30', 'USD 100.00']],
  ['in dirhams only', 'QRT', dollars, { chargeAmount: 15.75 }, ['AED 15.75', 'USD 100.00']],
  ['not at all', 'QRT', card, {}, ['AED 100.00']],
])('shows the charges %s', (_, serviceTypeCode, source, charges, expected) => {
  const data = { accountCurrencyAmount: 100, ...charges }
  const amount = { transactionAmount: 100, transactionCurrency: source.currency, fxDeal: '', data }
  const rows = priceRowsOf({ serviceTypeCode, source }, amount, ChargeBearer.SENDER, t)
  expect(shownRows(rows).map(({ value }) => String(value).replace(/\s/, ' '))).toEqual(expected)
})

it('shows the exchange rate as it comes', () => {
  const data = { accountCurrencyAmount: 367.25, exchangeRate: 3.67250001 }
  const amount = { transactionAmount: 100, transactionCurrency: 'USD', fxDeal: '', data }
  const source = { ...dollars, currency: 'AED' }
  expect(priceRowsOf({ serviceTypeCode: 'SWIFT', source }, amount, undefined, t)[0]).toMatchObject({
    value: 3.67250001,
  })
})

it.each([
  ['AED', 'AED', 1.05, false],
  ['AED', 'USD', 0, true],
  // The charges are in dirhams.
  ['USD', 'USD', 11.44, true],
  ['USD', 'USD', 0, false],
])(
  'the debit from an account in %s for %s with charges of %d depends on an exchange rate: %s',
  (debited, sent, charge, expected) => expect(movesWithRate(debited, sent, charge)).toBe(expected),
)

it('identifies purposes by their description if the bank returns no codes', () => {
  const purposes = [{ purposeDesc: 'Education' }, { purposeDesc: 'Rent' }]
  expect(purposes.map((one) => [purposeId(one), purposeText(one, t)])).toEqual([
    ['Education', 'Education'],
    ['Rent', 'Rent'],
  ])
})

describe('the result', () => {
  it.each([
    ['REVIEW', MT_STATUS.INPROGRESS],
    ['HANDEDOFF', MT_STATUS.INITIATED],
    ['COMPLETED', MT_STATUS.INITIATED],
    ['REJECTED', MT_STATUS.ERROR],
    ['DONE', MT_STATUS.ERROR],
    [undefined, MT_STATUS.ERROR],
  ] as const)('of a quick remit that is %s is %s', (status, shown) =>
    expect(outcomeOf('QRT', { status }).status).toBe(shown),
  )

  it.each([
    [undefined, MT_STATUS.SUCCESS],
    ['SUCCESS', MT_STATUS.SUCCESS],
    ['REVIEW', MT_STATUS.INPROGRESS],
    ['REJECTED', MT_STATUS.ERROR],
  ])('of another transfer that is %s is %s', (status, shown) =>
    expect(outcomeOf('LOCAL', { status }).status).toBe(shown),
  )

  it('is no success without a status', () => expect(getTransferResultInfo(t)?.title).toBe('This may have gone through'))

  it.each([
    ['TN-5007', 'technical', false],
    ['QR-LM-2015', 'FUNCTIONAL', true],
    ['QR-LM-2016', 'LIMIT_DAILY', true],
    ['LM-2013', 'LIMIT_BALANCE', false],
    ['TN-4300', 'kyc', false],
    ['NEW', 'GENERIC', false],
  ])('of the error %s is %s', (errorCode, type, hasDetails) => {
    const info = getTransferResultInfo(t, { status: MT_STATUS.ERROR, details: { errorCode, errorDetails: 'AED 250' } })
    expect([info?.type, info?.message.includes('AED 250')]).toEqual([type, hasDetails])
  })

  it.each([
    ['TN-5002', 'shown'],
    ['TN-1104', 'shown'],
    ['E_INTERNAL_SERVER_ERROR', 'told'],
    ['TN-4101', 'told'],
    ['', 'told'],
  ])('of an order that may have gone through, with %s, is %s', (errorCode, expected) => {
    const ends: string[] = []
    openEndOf(() => ends.push('shown'))({ errorCode, isLost: true }, { tell: () => ends.push('told') })
    expect(ends).toEqual([expected])
  })
})
