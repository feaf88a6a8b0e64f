/*
 * Prices a personal loan and checks an order against that price. offerOf derives the limits, the
 * rate and the dates from the customer's income, loans and debts. checkUnder builds that offer
 * again, applies a promotion to it and compares the figures in the request with its own, while
 * checkApplication chooses the promotion to check under. The resulting terms combine the accepted
 * figures of the request with derived ones, such as the rate and the amount paid out.
 */
import type { Debt, Offer, Promotion } from '../../../src/features/loans/offer/types'
import { refuse } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'
import type { Fields } from '../../http/fields'
import { type Application, creditFileOf, journeyTypeOf, personalLoanOf, type Terms } from './applications'

/**
 * Two of these fields replace a figure and two reduce it. actualInterestRate and
 * actualProcessingFee take the place of the offer's rate and of the usual 1%, whereas
 * discountedInterestRate is subtracted in percentage points and processingFeeDiscount as an amount
 * of money.
 */
export const promotions: Record<string, Promotion> = {
  SAVE1: { discountedInterestRate: 1 },
  NOFEE: { actualProcessingFee: 0 },
  SPRING: { actualInterestRate: 4.99, processingFeeDiscount: 250 },
}
/**
 * The own-property test keeps inherited names such as "constructor" from passing as codes.
 */
export const promotionOf = (code: string) =>
  Object.hasOwn(promotions, code) ? promotions[code]! : refuse('INVALID_PROMO_CODE', 'There is no such promotion.')

/** The same day this many months later, or the last day if the month is too short. */
export function monthsAfter(time: number, months: number) {
  const from = new Date(time)
  const [year, month] = [from.getUTCFullYear(), from.getUTCMonth() + months]
  // For 31 January plus one month, the first date overflows into March, while day 0 of March is
  // the last day of February, so the smaller value is right. The time of day is dropped: the
  // result is midnight UTC.
  return Math.min(Date.UTC(year, month, from.getUTCDate()), Date.UTC(year, month + 1, 0))
}

const sum = (numbers: number[]) => numbers.reduce((all, one) => all + one, 0)
const isShort = (journeyType?: string) => journeyType === 'OZA' || journeyType === 'PBST'

function settlementOf(debts: Debt[]) {
  const open = debts.flatMap(({ primaryDebt, liabilities }) =>
    liabilities
      .filter(({ settleId }) => settleId !== 'CLOSED')
      .map((one) => ({ ...one, isSettled: one.settleId === 'SELECTED' || (primaryDebt && one.settlementRequired) })),
  )
  const staying = open.filter(({ isSettled }) => !isSettled)
  // The burden compares two totals, not the larger figure of each debt. Limits of 1,000 and 200
  // against OS figures of 300 and 700 give 1,200, not 1,700.
  return {
    settled: sum(open.filter(({ isSettled }) => isSettled).map(({ osLoan }) => osLoan)),
    burden: Math.max(
      sum(staying.map((one) => one.dsrUtilizationLimit)),
      sum(staying.map((one) => one.dsrUtilizationOS)),
    ),
  }
}

/** Debts may take up to half of the income; a higher income gets a lower rate. */
export function offerOf(bank: Bank, application: Application): Offer {
  const { customer, employment, productType, promoCode, newcomer } = application
  const person = application.person ?? refuse('INVALID_REQUEST', 'The Emirates ID must be confirmed first.')
  const file = customer ? creditFileOf(customer) : {}
  const journeyType = customer && journeyTypeOf(customer)
  const salary = employment?.income ?? customer?.facts.salary ?? 0
  // The new loan closes a topped-up one, so that instalment is left out of the capacity below.
  // Loans are compared by identity there, so personalLoanOf has to return the very object held in
  // customer.loans.
  const toppedUp = isShort(journeyType) ? undefined : personalLoanOf(customer)
  const capacity = Math.floor(
    salary / 2 - sum((customer?.loans ?? []).filter((loan) => loan !== toppedUp).map((loan) => loan.instalment)),
  )
  const debts = application.debts ?? file.debts ?? []
  const { settled, burden } = settlementOf(debts)
  const now = bank.clock()
  const customerAge = Math.floor((now - Date.parse(person.born)) / (365.25 * DAY))
  const isEmirati = person.nationality === 'AE'
  const nextMonth = new Date(monthsAfter(now, 1))
  // setUTCDate returns the new timestamp. Capping the day at 28 gives a date that exists in every
  // month: 30 April leads to 28 May.
  const firstDue = nextMonth.setUTCDate(Math.min(28, nextMonth.getUTCDate()))
  const rate = isShort(journeyType) ? 12.99 : salary >= 25_000 ? 6.49 : 7.99
  // The order of the fields matters: file.decision can override those above it, such as
  // exitJourney and ozaApprovedFlag, but not those below it.
  return {
    journeyType,
    exitJourney:
      salary < (isEmirati ? 10_000 : 5000) || capacity - burden < 500 || customerAge >= (isEmirati ? 69 : 59),
    ozaApprovedFlag: isShort(journeyType),
    applicationType: file.debts ? 'BUY_OUT' : toppedUp ? 'TOP_UP' : 'FRESH',
    ...file.decision,
    productType,
    segment: isEmirati ? 'EMIRATI' : 'EXPAT',
    interestRate: rate,
    salary,
    customerAge,
    maxTenor: isShort(journeyType) ? 12 : 48,
    productCap: isShort(journeyType) ? 50_000 : 2_500_000,
    productCapMul: isShort(journeyType) ? 2 : newcomer?.offerStatus === 'REVISED' ? 5 : 20,
    regulatoryCapMul: 20,
    mueMaxMul: 20,
    emiAvailable: capacity - burden,
    debtBeingSettled: settled,
    liabilitiesInformation: { debts, limitCapacity: capacity, osCapacity: capacity },
    existingLoanCustomer: Boolean(personalLoanOf(customer)),
    currentLoanOutstanding: toppedUp ? -toppedUp.balance : 0,
    totalExistingLoan: toppedUp ? -toppedUp.balance : 0,
    uaeftsFlag: Boolean(file.salaryElsewhere),
    employerChanged: employment?.employerChanged,
    probation: employment?.probation,
    firstSelectedDueDate: dayOf(firstDue),
    latestDueDate: dayOf(monthsAfter(firstDue, isShort(journeyType) ? 0 : 2)),
    accountNumber: customer?.accounts[0]?.number,
    promoCode,
  }
}

/** Recalculates the loan, and refuses the order if the app's figures differ. */
function checkUnder(promotion: Promotion, bank: Bank, application: Application, body: Fields): Terms {
  const offer = offerOf(bank, application)
  const check = (holds: boolean, what: string) =>
    holds || refuse('OFFER_CHANGED', `The ${what} does not fit the offer.`)
  const [amount, tenor] = [body.number('totalLoanAmountIncludingFees'), body.number('selectedTenor')]
  const { currentLoanOutstanding = 0, debtBeingSettled = 0 } = offer
  const short = isShort(offer.journeyType)
  const isEmirati = offer.segment === 'EMIRATI'

  const rate = promotion.actualInterestRate ?? Number(offer.interestRate) - (promotion.discountedInterestRate ?? 0)
  // Simple interest for the days before the first instalment, with the rate in percent and a year
  // of 365 days. 100,000 at 7.99% for 63 days gives about 1,379, which is then spread over the
  // term.
  const moratorium = (amount * rate * (short ? 0 : isEmirati ? 93 : 63)) / 36_500
  // The present value of paying 1 each month; the amount divided by it is the level instalment.
  // 10,000 over 12 months at 12.99% gives about 11.2 and so about 893 a month. The term comes from
  // the request and is not checked yet, so its cap here keeps the array small.
  const worth = sum(
    Array.from({ length: Math.min(tenor, offer.maxTenor) }, (_, month) => (1 + rate / 1200) ** -(month + 1)),
  )
  const exact = amount / worth + moratorium / tenor
  // A promotional fee of 0 counts as a fee, because ?? replaces only a missing value. The floor
  // matters for small loans: SPRING on 20,000 would give 200 - 250 = -50.
  const processing = Math.max(
    0,
    (amount * (promotion.actualProcessingFee ?? 1)) / 100 - (promotion.processingFeeDiscount ?? 0),
  )
  const fees = body.number('processingFee') + body.number('agencyFee')
  const [instalment, total, firstDay] = [
    body.number('monthlyInstallment'),
    body.number('totalAmountPayable'),
    body.text('firstInstalmentDate'),
  ]
  const net = amount - fees - currentLoanOutstanding - debtBeingSettled
  const least = short ? 2000 : offer.existingLoanCustomer ? 10_000 + currentLoanOutstanding : 15_000

  // The credit file's decision may override ozaApprovedFlag, so the flag is compared with the
  // journey type again.
  check(
    !offer.exitJourney && !offer.deviation && !offer.irisAppStatus && short === Boolean(offer.ozaApprovedFlag),
    'applicant',
  )
  // The loan must also end by an age limit: someone aged 57 with a limit of 60 gets at most 36
  // months, even if the offer allows 48.
  check(
    Number.isInteger(tenor) &&
      tenor >= (short ? 1 : 6) &&
      tenor <= Math.min(offer.maxTenor, 12 * ((isEmirati ? 70 : 60) - offer.customerAge)),
    'term',
  )
  check(
    amount >= least && amount <= Math.min(offer.productCap, offer.productCapMul * offer.salary) && net >= 0,
    'amount',
  )
  check(Math.abs(instalment - exact) <= 1 && instalment <= offer.emiAvailable, 'instalment')
  // Each instalment may be off by 1 through rounding, so the total may be off by 1 for each month.
  check(Math.abs(total - exact * tenor) <= tenor, 'total')
  check(Math.abs(fees - (processing + (offer.productType === 'ISLAMIC' ? 500 : 0)) * 1.05) <= 0.51, 'fee')
  check(body.number('debtBeingSettled') === debtBeingSettled, 'debt to settle')
  // These dates are compared as text, which follows the calendar only as long as dayOf writes the
  // year first, then month and day.
  check(firstDay >= offer.firstSelectedDueDate! && firstDay <= offer.latestDueDate!, 'first instalment')
  const closes = currentLoanOutstanding ? personalLoanOf(application.customer)?.number : undefined
  return {
    amount,
    tenor,
    instalment,
    rate,
    total,
    net,
    closes,
    firstDue: Date.parse(firstDay),
    documents: body.text('requiredDocuments', '').split('|').filter(Boolean),
  }
}

/** Without a code in the request, the figures show whether the stored promotion still applies. */
export function checkApplication(bank: Bank, application: Application, body: Fields): Terms {
  const code = body.text('promocode', '')
  if (code || !application.promoCode) return checkUnder(code ? promotionOf(code) : {}, bank, application, body)
  // refuse throws, and the catch relies on it: if the figures don't fit the stored promotion, or
  // its code is unknown, they are checked once more without any. Only the second refusal reaches
  // the app. A code sent in the request gets no such second try.
  try {
    return checkUnder(promotionOf(application.promoCode), bank, application, body)
  } catch {
    return checkUnder({}, bank, application, body)
  }
}
