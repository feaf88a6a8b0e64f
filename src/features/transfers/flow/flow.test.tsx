import { translate as t } from '@/core/i18n/texts'
import { amountProblem } from '@/core/journey/amountRules'
import { shownRows } from '@/core/journey/summary'
import { type Beneficiary, BeneficiaryStatus } from '@/features/beneficiaries/vocabulary'
import { ChargeBearer, type SourcesAnswer } from '../vocabulary'
import { amountRulesOf, firstCurrencyOf, isShort, quoteRequestOf } from './amount'
import { getTransferResultInfo, outcomeOf } from './result'
import { priceRowsOf, quickRemitRate } from './review'
import { completeServices } from './services'
import { selectionOf, sourcesPathOf } from './state'
import { beneficiariesFor, getCurrencyInfo } from './transferStepHelpers'
import { MT_STATUS } from './types'
import '@/core/i18n/coreTexts'

describe('the services', () => {
  const catalogue = ['WAVA', 'DCARE', 'WYVA', 'M2M', 'LOCAL', 'QRT', 'INFT'].map((serviceTypeCode) => ({
    serviceTypeCode,
  }))
  const codes = (isOza: boolean) =>
    completeServices(catalogue, isOza)
      .map((one) => one.serviceTypeCode)
      .join(' ')

  it('stand in the app’s order, without charities and with the tools last', () => {
    expect(codes(false)).toBe('INFT QRT LOCAL LOCAL-NON-AED M2M WYVA WAVA QRDASHBOARD SWIFTGPI VIEWBENEFICIARY')
    expect(codes(true)).toMatch(/^QRT INFT LOCAL /)
  })
  it('are none when the bank offers none', () => expect(completeServices([], false)).toEqual([]))
})

it.each([
  ['LOCAL-NON-AED', '', '/INFT'],
  ['LOCAL', '', '/LOCAL?country=AE'],
  ['QRT', 'PK', '/QRT?country=PK'],
  ['QRT', 'LK', '/QRT'],
])('asks for the sources of %s %s at %s', (type, countryCode, end) =>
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

describe('whom a transfer can pay', () => {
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
})

it.each([
  ['QRT', 'AED', 'INR', 'AED INR', 'INR'],
  ['QRT', 'AED', 'PKR', 'PKR', 'PKR'],
  ['WYVA', 'XAU', 'AED', 'XAU', 'XAU'],
  ['WYVA', 'AED', 'USD', 'AED USD', 'USD'],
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

const card = { cardNo: '4321', encryptedCardNumber: 'sealed', availableCreditLimit: 500, currency: 'AED' }

it.each([
  ['WYVA', 'XAG', '50', 'min'],
  ['WYVA', 'XAU', '0.5', 'min'],
  ['LOCAL', 'AED', '0.5', 'min'],
  ['WAVA', 'AED', '0.5', undefined],
  ['QRT', 'IDR', '1000.5', 'decimals'],
  ['QRT', 'INR', '600', undefined],
  ['QRT', 'AED', '600', 'available'],
])('finds in %s of %s %s: %s', (serviceTypeCode, currency, amount, problem) =>
  expect(amountProblem(amount, amountRulesOf({ serviceTypeCode, source: card }, currency))).toBe(problem),
)

it('quotes a card by its encrypted number, and holds the debit against its limit', () => {
  const request = quoteRequestOf({ serviceTypeCode: 'LOCAL-NON-AED', source: card }, { amount: '1', currency: 'USD' })
  expect(request).toMatchObject({ accountNumber: 'sealed', transactionType: 'INFT' })
  expect([500, 500.01].map((debit) => isShort(card, debit))).toEqual([false, true])
})

it.each([
  [0.0445, 'INR', '1 AED = 22.47191 INR'],
  [75.1234567, 'PKR', '1 AED = 75.123456 PKR'],
  [0.0642, 'PHP', '1 PHP = 0.0642 AED'],
])('writes the rate %d to %s', (rate, currency, text) => expect(quickRemitRate(rate, 'AED', currency)).toBe(text))

it('adds the charges of whoever bears them to the debit', () => {
  const data = { accountCurrencyAmount: 100.1, chargesByBearer: { [ChargeBearer.SENDER]: 1.05 } }
  const amount = { transactionAmount: 100.1, transactionCurrency: 'AED', fxDeal: '', data }
  const rows = priceRowsOf({ serviceTypeCode: 'LOCAL', source: card }, amount, ChargeBearer.SENDER, t)
  expect(shownRows(rows).map(({ value }) => String(value).slice(4))).toEqual(['100.10', '1.05', '101.15'])
})

describe('the result', () => {
  it.each([
    ['REVIEW', MT_STATUS.INPROGRESS],
    ['HANDEDOFF', MT_STATUS.INITIATED],
    ['COMPLETED', MT_STATUS.INITIATED],
    ['REJECTED', MT_STATUS.ERROR],
    ['SCHEDULED', MT_STATUS.ERROR],
    [undefined, MT_STATUS.ERROR],
  ] as const)('of a quick remit that is %s is %s', (status, shown) =>
    expect(outcomeOf('QRT', { status }).status).toBe(shown),
  )

  it.each([
    [{ transactionRefNo: 'FT1' }, MT_STATUS.SUCCESS],
    [{ status: 'REVIEW' }, MT_STATUS.INPROGRESS],
    [{ transactionRefNo: 'FT1', status: 'FAILED' }, MT_STATUS.ERROR],
    [{}, MT_STATUS.ERROR],
  ])('of another transfer answered %j is %s', (answer, shown) =>
    expect(outcomeOf('LOCAL', answer as object).status).toBe(shown),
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
})
