import type { UnknownAction } from 'redux'
import '@/core/i18n/coreTexts'
import { translate } from '@/core/i18n/texts'
import { beneficiaryDeletion } from '@/features/beneficiaries/state'
import { ChargeBearer, PAY_LATER, type TransferSource } from '../../shared/vocabulary'
import { ELIGIBLE, ServiceTypeCodes } from '../moneyTransferConstants'
import * as actions from '../state'
import '../texts'
import type { Payee, Quotes } from '../types'
import { problemOf } from './checks'
import { costsOf } from './costs'
import { currenciesFor } from './currencies'
import { getPayloads } from './payloads'
import { countTransfer } from './requests'
import { transferOf } from './transfer'

/** Without a status, which the bank may leave out. */
const account = (currency: string, availableBalance = 1000): TransferSource => ({
  accountNumber: currency,
  currency,
  availableBalance,
})
const [dirhams, dollars, gold, silver] = [account('AED'), account('USD'), account('XAU'), account('XAG')]
const card = {
  cardNo: '4321',
  encryptedCardNumber: 'card',
  currency: 'AED',
  availableCreditLimit: 500,
  status: 'ACTIVE',
}
const payee = (serviceTypeCode: string, bankCountryISO: string, currency?: string): Payee => ({
  id: bankCountryISO,
  nickname: '',
  accountNumber: '1',
  serviceTypeCode,
  bankCountryISO,
  currency,
})
const [own, local, german, indian] = [
  payee('WYVA', 'AE', 'AED'),
  payee('LOCAL', 'AE', 'AED'),
  payee('INFT', 'DE', 'EUR'),
  payee('QRIN', 'IN', 'INR'),
]

const offer = { promoCode: 'NOFEE', heading: '', description: '', enabled: true, waivesCharge: true }
// The customer's choice of who pays the charges overrides that of the purpose.
const family = { purposeCode: 'FAM', purposeDesc: 'Family', chargeBearer: ChargeBearer.RECIEVER }
const usual: Quotes = {
  currencies: [
    { code: 'AED', description: '' },
    { code: 'EUR', description: '', quickRemitEnabled: false },
  ],
  serviceCharges: { localTransactionCharge: 1.05, internationalTransactionCharge: 42, coreBankTransactionFee: 63 },
  exchangeRate: { exchangeRate: 4 },
  purposeOfPayments: [family],
}
const byQuickRemit: Quotes = {
  paymentEligibilityResponse: {
    QRT: { status: ELIGIBLE.YES, qrDetails: { accountCurrencyAmount: 20.15, charge: 15.75 } },
  },
  promoCodesList: [offer],
  promotedType: 'QRT',
}
const withoutCharge: Quotes = {
  paymentEligibilityResponse: { QRT: { status: ELIGIBLE.YES, qrDetails: { accountCurrencyAmount: 20.15 } } },
}

type Case = {
  from?: TransferSource
  to: Payee
  amount?: string
  steps?: UnknownAction[]
  quotes?: Quotes
  isCcRestricted?: boolean
}

function prepared({ from, to, amount = '100', steps = [], quotes, isCcRestricted = true }: Case) {
  const source = {
    accounts: [dirhams, dollars, gold, silver],
    cards: [card],
    suggestedAccount: dirhams,
    suggestedCard: card,
  }
  const choices = [
    actions.fetchAccountsRequest.success({ source }),
    ...(from ? [actions.selectAccount(from)] : []),
    actions.selectBeneficiary({ selectedBeneficiary: to }),
    actions.updateTransferAmount(amount),
    ...steps,
  ].reduce(actions.moneyTransferReducer, actions.initialState)
  return transferOf(choices, { ...usual, ...quotes }, { userNativeCurrency: 'AED', isCcRestricted })
}

const bearer = actions.selectServiceCharges
const later = actions.setPaymentSchedule({ type: PAY_LATER, transferDate: '2030-01-01' })
const deal = actions.setFxDeal({ dealNumber: 'FX1' })

test.each<[string, Case, number | undefined]>([
  ['an own account', { to: own }, 100],
  ['a local bank', { to: local }, 101.05],
  ['SWIFT, all charges', { to: german }, 505],
  ['SWIFT, shared charges', { to: german, steps: [bearer(ChargeBearer.SHARED)] }, 442],
  ['SWIFT, no charges', { to: german, steps: [bearer(ChargeBearer.RECIEVER)] }, 400],
  [
    'charges from dollars',
    { from: dollars, to: german, quotes: { exchangeRate: { exchangeRate: 1.1, localCurrencyExchangeRate: 0.25 } } },
    136.25,
  ],
  ['a card', { from: card, to: local }, 100],
  ['a quick remit', { to: indian, quotes: byQuickRemit }, 20.15],
  ['a quick remit without its charge', { to: indian, quotes: withoutCharge }, 20.15],
  ['an offer', { to: indian, quotes: byQuickRemit, steps: [actions.setSelectedPromoCode(offer)] }, 4.4],
  [
    'an offer without the charge that it waives',
    { to: indian, quotes: { ...byQuickRemit, ...withoutCharge }, steps: [actions.setSelectedPromoCode(offer)] },
    undefined,
  ],
  ['an offer, later', { to: indian, quotes: byQuickRemit, steps: [actions.setSelectedPromoCode(offer), later] }, 20.15],
  [
    'an offer for another way',
    {
      to: indian,
      quotes: byQuickRemit,
      steps: [actions.setSelectedPromoCode(offer), actions.setPaymentNote({ paymentNote: 'Rent' })],
    },
    505,
  ],
  ['no rate', { to: german, quotes: { exchangeRate: null } }, undefined],
  ['no charges known', { to: local, quotes: { serviceCharges: null } }, undefined],
  ['only the other fee known', { to: local, quotes: { serviceCharges: { coreBankTransactionFee: 0 } } }, undefined],
])('the total for %s', (_, given, total) => expect(costsOf(prepared(given)).total).toBe(total))

const refused = (errorCode: string): Quotes => ({
  paymentEligibilityResponse: { LOCAL: { status: ELIGIBLE.NO, errorCode, errorMessage: 'The bank’s words' } },
})

test.each<[string, Case, RegExp]>([
  ['the whole balance', { to: local, amount: '998.95' }, /^$/],
  ['a fils more', { to: local, amount: '998.96' }, /and its charges/],
  ['too much, later', { to: local, amount: '5000', steps: [later] }, /^$/],
  ['too much, without a rate', { to: german, amount: '5000', quotes: { exchangeRate: null } }, /^$/],
  ['too much for the card', { from: card, to: local, amount: '501' }, /card’s available limit/],
  ['the last fils', { to: own, amount: '0.05' }, /^$/],
  ['the last fils for another bank', { to: local, amount: '0.05' }, /AED 1\./],
  ['half an ounce of gold', { from: gold, to: own, amount: '0.5' }, /XAU 1\./],
  ['99.99 of silver', { from: silver, to: own, amount: '99.99' }, /XAG 100/],
  ['too little to Nepal', { to: payee('INFT', 'NP', 'NPR'), amount: '99' }, /Nepal/],
  ['no source of funds', { to: payee('INFT', 'LK', 'LKR') }, /source of the funds/],
  ['a deal without a number', { to: german, steps: [actions.setFxDeal({})] }, /deal number/],
  ['a limit', { to: local, quotes: refused('DL-1200') }, /daily limit/],
  ['details out of date', { to: local, quotes: refused('TN-4300') }, /confirm your details/],
  ['no purposes to choose from', { to: local, quotes: { purposeOfPayments: [] } }, /^$/],
  ['an unknown refusal', { to: local, quotes: refused('X-1') }, /The bank’s words/],
])('going on with %s', (_, given, problem) => expect(problemOf(prepared(given), translate) ?? '').toMatch(problem))

const quickRemit = actions.updateTransferType(ServiceTypeCodes.QUICK_REMIT)
const deletion = beneficiaryDeletion.request({ beneficiaryId: 'DE' })

test.each<[string, Case, object]>([
  [
    'a note goes by SWIFT, at once',
    { to: indian, steps: [actions.setPaymentNote({ paymentNote: 'Rent ' })] },
    { serviceType: 'INFT', paymentNote: 'Rent', chargeBearer: 'O' },
  ],
  [
    'quick remit drops note and deal',
    { to: indian, steps: [actions.setPaymentNote({ paymentNote: 'Rent' }), deal, quickRemit] },
    { serviceType: 'QRT', paymentNote: undefined, dealNumber: undefined },
  ],
  [
    'a refused quick remit gives way',
    { to: indian, quotes: { paymentEligibilityResponse: { QRT: { status: ELIGIBLE.NO } } } },
    { serviceType: 'INFT' },
  ],
  [
    'but not to a refused SWIFT transfer',
    {
      to: indian,
      quotes: { paymentEligibilityResponse: { QRT: { status: ELIGIBLE.NO }, INFT: { status: ELIGIBLE.NO } } },
    },
    { serviceType: 'QRT' },
  ],
  [
    'unless quick remit doesn’t get there with any amount',
    {
      to: indian,
      quotes: {
        paymentEligibilityResponse: {
          QRT: { status: ELIGIBLE.NO, errorCode: 'TN-4004' },
          INFT: { status: ELIGIBLE.NO, errorCode: 'TN-4002' },
        },
      },
    },
    { serviceType: 'INFT' },
  ],
  [
    'a deal holds for today only',
    { to: german, steps: [deal, later] },
    { dealNumber: undefined, startDate: '2030-01-01' },
  ],
  [
    'a lapsed offer stays behind',
    { to: indian, steps: [actions.setSelectedPromoCode(offer)] },
    { promoCode: undefined },
  ],
  ['rupiah are whole', { to: payee('INFT', 'ID', 'IDR'), amount: '1234.56' }, { amount: '1234' }],
  [
    'the suggested card pays',
    { to: indian, isCcRestricted: false },
    { fromAccount: 'card', currency: 'INR', purposeCode: 'FAM' },
  ],
  ['but not where it can’t', { to: german, isCcRestricted: false }, { fromAccount: 'AED' }],
  [
    'nor does another that is suggested later',
    {
      to: local,
      steps: [
        actions.fetchAccountsRequest.success({ source: { accounts: [dollars, dirhams], suggestedAccount: dollars } }),
      ],
    },
    { fromAccount: 'AED' },
  ],
  ['an account doesn’t pay itself', { to: { ...own, accountNumber: 'AED' } }, { fromAccount: 'USD', toAccount: 'AED' }],
  [
    'a deleted beneficiary leaves the form',
    { to: german, steps: [deletion, beneficiaryDeletion.success({ success: true, beneficiaryId: 'DE' })] },
    { beneficiaryId: undefined },
  ],
  [
    'and so does one that may have been deleted',
    { to: german, steps: [deletion, beneficiaryDeletion.failure({ isLost: true })] },
    { beneficiaryId: undefined },
  ],
  [
    'but a refusal changes nothing',
    { to: german, steps: [deletion, beneficiaryDeletion.failure({ errorCode: 'WRONG_CODE' })] },
    { beneficiaryId: 'DE' },
  ],
])('%s', (_, given, expected) => {
  const { payload } = getPayloads(prepared(given), 'n')
  expect(
    Object.fromEntries(Object.keys(expected).map((name) => [name, payload[name as keyof typeof payload]])),
  ).toEqual(expected)
})

test.each([
  [gold, own, ['XAU']],
  [dirhams, german, ['AED', 'EUR']],
  [dirhams, payee('INFT', 'BR'), ['EUR']],
])('the currencies to choose from %#', (from, to, codes) =>
  expect(currenciesFor(from, to, usual.currencies!).map(({ code }) => code)).toEqual(codes),
)

test.each([
  ['{"count":1,"more":true}', false, '{"count":2,"more":true}'],
  ['{"count":2}', true, '{"count":0}'],
  ['', false, '{"count":0}'],
  ['null', false, '{"count":0}'],
])('the feedback counter at %s', (stored, isDue, settingValues) =>
  expect(countTransfer(stored)).toEqual({ isDue, settingValues }),
)
