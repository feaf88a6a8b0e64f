/*
 * Answers the Send money form up to the moment of sending: sources, beneficiaries, currencies,
 * rates, eligibility and holidays. The eligibility and one-time-code answers read the body through
 * `instructionOf`, so both judge the same instruction. Eligibility then runs the book's own check
 * and reports a refusal as a verdict instead of failing. The handlers for favourites and instant
 * payments change what is kept for the customer, and later answers depend on that.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Beneficiary } from '../../../src/features/beneficiaries/shared/vocabulary'
import { ELIGIBLE } from '../../../src/features/transfers/sendMoney/moneyTransferConstants'
import type {
  Eligibility,
  ExchangeRate,
  HolidayInfo,
  JudgedBeneficiary,
  Promotion,
  ServiceCharges,
  Verdict,
} from '../../../src/features/transfers/sendMoney/types'
import {
  type Currency,
  isCcyXauXag,
  type Purpose,
  type SourcesAnswer,
} from '../../../src/features/transfers/shared/vocabulary'
import { answers, assumed, controls, type CustomerRequest, refuse, remember } from '../../answering'
import { currencies, rateOf } from '../../bank/currencies'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { Refusal } from '../../bank/refusal'
import { freezeOf, newTransactionNumber, sourcesOf } from '../../bank/sources'
import { countryOf, QUICK_REMIT_COUNTRIES } from '../beneficiaries/countries'
import { beneficiariesOf, beneficiaryOf, findAccount, recordOf, TRANSFER_CODES } from '../beneficiaries/list'
import { check, ordersOf } from './book'
import { instructionOf, needsCode } from './initiate'
import { lacksOf } from './lacks'
import { charges, dealsOf, localRate, promotions, purposes, quote, sellingRate } from './prices'

/** Data for the form of Send money, before a transfer is sent. */

const suggests = controls.choice('Send money starts on', ['An account', 'A credit card'])

// A card is suggested only if the control says so, and even then it is undefined for a customer
// without cards. Money can come from cards, but the destinations are accounts only. Each call asks
// for a new transaction number.
answers.on('GET', Endpoints.ACCOUNT_LISTING, ['{type}'], ({ bank, customer }): SourcesAnswer => {
  const source = sourcesOf(customer, { withCards: true, withMetal: true })
  return {
    source: { ...source, suggestedCard: suggests(bank) === 'A credit card' ? source.cards[0] : undefined },
    destination: { accounts: source.accounts },
    financialTxnNumber: newTransactionNumber(customer),
  }
})

answers.on(
  'GET',
  Endpoints.CHECK_ACCOUNT_DEBIT_FREEZE,
  ['accountNumber'],
  ({ customer, params }): boolean => freezeOf(customer.account(params.accountNumber)).debits,
)

/**
 * Searches the whole bank, because the receiving account may belong to another customer. The debit
 * check above looks only among the customer's own accounts.
 */
const accountOf = ({ bank, params }: CustomerRequest<'accountNumber'>) =>
  findAccount(bank, params.accountNumber)?.account ?? refuse('TN-5100', 'There is no such account.')

answers.on(
  'GET',
  Endpoints.CHECK_ACCOUNT_CREDIT_FREEZE,
  ['accountNumber', 'CODE'],
  (request): { isCreditFrozen?: boolean } => assumed({ isCreditFrozen: freezeOf(accountOf(request)).credits }),
)

answers.on('GET', Endpoints.BENEFICIARY_CURRENCY_DETAILS, ['accountNumber'], (request): { currency?: string } =>
  assumed({ currency: accountOf(request).currency }),
)

// Sorts the new array made by the filter and the map, so the customer's own list keeps its order.
answers.on('GET', Endpoints.MT_BENI_LIST, [], ({ bank, customer }): Beneficiary[] =>
  beneficiariesOf(customer)
    .filter(({ serviceTypeCode }) => TRANSFER_CODES.includes(serviceTypeCode))
    .map((one) => recordOf(one, bank.clock()))
    .sort((one, other) => one.nickname.localeCompare(other.nickname)),
)

answers.on(
  'GET',
  Endpoints.BENEFICIARY_V2_DETAILS_BY_ID,
  ['{beneId}'],
  ({ bank, customer, params }): JudgedBeneficiary => {
    const saved = beneficiaryOf(customer, params.beneId)
    const { missing, incorrect } = lacksOf(saved)
    return {
      ...recordOf(saved, bank.clock()),
      inftEligibilityResult: {
        missingFields: missing.map((fieldName) => ({ fieldName, missing: true })),
        incorrectFields: incorrect.map((fieldName) => ({ fieldName, incorrect: true })),
      },
    }
  },
)

answers.on('POST', Endpoints.FAVORITE_BENEFICIARY_ENDPOINT, [], ({ customer, body }): void => {
  body.assumed('beneficiaryId', 'favorite')
  // Writes to the object that `beneficiaryOf` returns, so that must stay the saved beneficiary and
  // not become a copy.
  beneficiaryOf(customer, body.text('beneficiaryId')).favorite = body.flag('favorite')
})

// Only orders still waiting count; one that has ended no longer makes this true.
answers.on('POST', Endpoints.BENEFICIARY_PL_SI_EXISTS, [], ({ customer, body }): { exists: boolean } => ({
  exists: ordersOf(customer).some(
    ({ beneficiary, status }) => status === 'SCHEDULED' && beneficiary?.id === body.text('beneficiaryId'),
  ),
}))

const currencyNames = new Intl.DisplayNames('en', { type: 'currency' })
/**
 * The currencies offered for quick remits: these two and the native ones of the quick-remit
 * countries. A repeated currency does no harm, since the list is only searched.
 */
const REMITTED = ['AED', 'USD', ...QUICK_REMIT_COUNTRIES.map((code) => countryOf(code).nativeCurrency)]

// Metals are left out because `quote` refuses them for every kind but WYVA.
answers.on('GET', Endpoints.GET_CURRENCIES_ENDPOINT_V2, [], (): Currency[] =>
  currencies
    .filter((code) => !isCcyXauXag(code))
    .map((code) => ({
      code,
      description: currencyNames.of(code) ?? code,
      quickRemitEnabled: REMITTED.includes(code),
      swiftTransferEnabled: true,
    })),
)

/** Companies can't be paid for family support. */
answers.on('POST', Endpoints.PURPOSE_OF_PAYMENT, [], ({ body }): { purposeOfTransferDtos: Purpose[] } => ({
  purposeOfTransferDtos: purposes.filter(
    ({ purposeCode }) => purposeCode !== 'FAM' || body.text('accountType', '') !== 'COMPANY',
  ),
}))

// These figures are in dirhams whatever currency is asked for. The exchange answer below supplies
// `localCurrencyExchangeRate`, the rate without margin that turns them into the account's
// currency.
answers.on('GET', Endpoints.GET_SERVICE_CHARGES, ['accountType', 'currency'], (): ServiceCharges => charges)

answers.on('POST', Endpoints.MONEY_TRANSFER_CURRENCY_EXCHANGE_ENDPOINT_V2, [], ({ customer, body }): ExchangeRate => {
  const [currency, paidIn] = [body.text('transactionCurrency'), body.text('accountCurrency')]
  const dealNumber = body.text('dealNumber', '') || undefined
  const dealCurrency = dealNumber && dealsOf(customer).get(dealNumber)
  // A deal needs two different currencies and must be for one of them. FX1001 is for USD, so it
  // holds for USD paid in AED, but not for EUR paid in AED or USD paid in USD. An unknown number
  // has no currency, matches neither side and is refused too.
  if (dealNumber && (currency === paidIn || (dealCurrency !== currency && dealCurrency !== paidIn)))
    refuse('TN-4200', 'There is no such deal for this transfer.')
  return {
    exchangeRate: sellingRate(currency, paidIn, Boolean(dealCurrency)),
    ...assumed({ localCurrencyExchangeRate: localRate(paidIn) }),
    dealNumber,
    dealEnquiry: dealCurrency ? { dealCurrency } : undefined,
  }
})

/**
 * Judges one way of sending. The instruction is built inside the `try`, so a refusal while reading
 * the body becomes a verdict just like one from `check`.
 */
function verdictOf({ bank, customer, body }: CustomerRequest, isQuickRemit: boolean): Verdict {
  try {
    const instruction = instructionOf(customer, body, isQuickRemit)
    const { price } = check(bank, customer, instruction)
    const rate = 1 / sellingRate(price.receives, instruction.currency)
    return {
      status: ELIGIBLE.YES,
      ...assumed({
        received: { amount: price.received, currency: price.receives, rate },
        qrDetails: isQuickRemit ? { accountCurrencyAmount: price.debit, charge: price.charge } : undefined,
      }),
    }
  } catch (error) {
    // Only a refusal means that the transfer is not eligible. Other errors are thrown on, or a
    // fault in the program would look like an ordinary "no".
    if (!(error instanceof Refusal)) throw error
    const { errorCode, message: errorMessage } = error
    const hasCode = isQuickRemit || ['WYVA', 'WAVA'].includes(body.text('serviceType', ''))
    return { status: ELIGIBLE.NO, errorMessage, ...(hasCode ? { errorCode } : assumed({ errorCode })) }
  }
}

/** Checks each possible kind of transfer as when it is sent, except for the available money. */
answers.on('POST', Endpoints.PAYMENT_ELIGIBILITY_CHECK, [], (request): Eligibility => {
  // This first reading finds the kind and lies outside `verdictOf`, so a refusal here fails the
  // whole request. An INFT transfer is also judged as a quick remit, and the two verdicts are
  // independent: one can be a yes and the other a no.
  const { kind } = instructionOf(request.customer, request.body, false)
  return { [kind]: verdictOf(request, false), ...(kind === 'INFT' && { QRT: verdictOf(request, true) }) }
})

answers.on('POST', Endpoints.PROMO_CODES, [], ({ body }): Promotion[] => {
  // Uses the plain rate without margin, as `quote` does for the same limit. A promotion that is
  // out of reach is still listed but disabled: 499 AED does not enable NOFEE, 500 AED does.
  const dirhams = body.number('txnAmount') * rateOf(body.text('txnCurrency'), 'AED')
  return (body.text('serviceType') === 'QRT' ? promotions : []).map((one) => ({
    heading: one.description,
    description: one.termsConditions,
    enabled: dirhams >= one.leastDirhams,
    ...assumed({
      promoCode: one.code,
      headingAr: one.descriptionAar,
      descriptionAr: one.termsConditionsAr,
      waivesCharge: true,
    }),
  }))
})

answers.on(
  'POST',
  Endpoints.MONEY_TRANSFER_IS_OTP_REQUIRED_ENDPOINT,
  [],
  ({ customer, body }): { twoFactorAuthRequired: boolean } => {
    const instruction = instructionOf(customer, body, body.text('serviceType', '') === 'QRT')
    // The decision rests on the kind and on the value in dirhams. As that value comes from
    // `quote`, terms that cannot be priced are refused here as well.
    return { twoFactorAuthRequired: needsCode(instruction.kind, quote(customer, instruction).dirhams) }
  },
)

/** By day and month: in all countries, and in a currency's own country. */
const HOLIDAYS: Record<string, Record<string, string>> = {
  all: { '01-01': 'New Year’s Day' },
  AED: { '02-12': 'National Day', '03-12': 'National Day' },
  INR: { '26-01': 'Republic Day', '15-08': 'Independence Day' },
  PKR: { '23-03': 'Pakistan Day', '14-08': 'Independence Day' },
  USD: { '04-07': 'Independence Day', '25-12': 'Christmas Day' },
  EUR: { '01-05': 'Labour Day', '25-12': 'Christmas Day' },
  GBP: { '25-12': 'Christmas Day', '26-12': 'Boxing Day' },
}

/**
 * Turns a date round to day-month-year in UTC, so that its first five characters are a key of
 * `HOLIDAYS`.
 */
const writtenDay = (day: Date) => day.toISOString().slice(0, 10).split('-').reverse().join('-')

/** Dirham transfers also run on Saturdays. */
function closureOf(day: Date, currency: string) {
  const isWeekend = day.getUTCDay() === 0 || (day.getUTCDay() === 6 && currency !== 'AED')
  // A named holiday wins over the weekend, and a currency's own name for a day wins over the
  // general one. The result is false on a working day, which ends the loop below. A currency
  // without an entry has just the general holidays.
  return { ...HOLIDAYS.all, ...HOLIDAYS[currency] }[writtenDay(day).slice(0, 5)] ?? (isWeekend && 'Weekend')
}

answers.on('POST', Endpoints.HOLIDAY_API, [], ({ body }): HolidayInfo => {
  // The date arrives day first and is turned round to be read as midnight UTC. The days can then
  // be counted in steps of 24 hours without a clock change getting in the way.
  let day = new Date(body.text('transactionDateTime').slice(0, 10).split('-').reverse().join('-'))
  // This check must come before the loop, as `toISOString` throws on an invalid date.
  if (Number.isNaN(day.getTime())) refuse('INVALID_REQUEST', 'This is no day.')
  const holidays: string[] = []
  // Moves on day by day until one is open and notes a reason for each closed day. For USD, if
  // 25-12 is a Friday, the reasons are Christmas Day, Weekend and Weekend, and the next working
  // day is 28-12. A start day that is open is returned itself, with no reasons.
  for (let closure; (closure = closureOf(day, body.text('currency'))); day = new Date(day.getTime() + DAY))
    holidays.push(closure)
  return { holidays, nextWorkingDay: writtenDay(day) }
})

/**
 * The enrolment is changed in place, so this relies on `remember` giving the same object for a
 * customer each time.
 */
const instantPayments = remember((_customer: Customer) => ({ isEnrolled: false }))

answers.on('GET', Endpoints.NPSS_ENROLLMENT_STATUS, [], ({ customer }): { askForEnrolment?: boolean } =>
  assumed({ askForEnrolment: !instantPayments(customer).isEnrolled }),
)

// Although it is a GET, this changes state: afterwards the status answer above no longer asks the
// customer to enrol.
answers.on('GET', Endpoints.NPSS_ENROLLMENT_UPDATE_STATUS, [], ({ customer }): void => {
  instantPayments(customer).isEnrolled = true
})
