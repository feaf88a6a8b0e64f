import { bankToday, readDate } from '@/core/utils/dates'
import { calculateRegulatoryCapMul } from '../buyOut/buyOut'
import {
  ACTUAL_PROCESSING_FEE_DEFAULT,
  AGENCY_FEE_AED_DEFAULT,
  EMIRATI_ALLOWED_AGE,
  EMIRATI_MAX_MORA_PERIOD,
  EMIRATI_MUE_CAP_AED,
  EMIRATI_MUE_CAP_MULTIPLE,
  EMIRATI_SEGMENT_VALUE,
  EXPAT_ALLOWED_AGE,
  EXPAT_MAX_MORA_PERIOD,
  EXPAT_MUE_CAP_AED,
  EXPAT_SEGMENT_VALUE,
  MIN_ELIGIBILITY_DEFAULT,
  MIN_ELIGIBILITY_ST,
  MIN_TENOR_DEFAULT_BT,
  MIN_TENOR_DEFAULT_ST,
  MIN_TOP_UP,
  PROCESSING_FEE_AED_DEFAULT,
  PROCESSING_FEE_DISCOUNT_DEFAULT,
  ST_SEGMENT_VALUE,
  TAX_AMOUNT,
} from '../shared/loansConstants'
import { isShortTerm, type LoanProductType, SEGMENT_TYPE } from '../shared/loansEnums'
import {
  calculateFlatRate,
  calculateMaxEligilibiltyBasedOnDSR,
  calculateMORAEMI,
  calculateMoratoriamEMI,
  calculateNewEMI,
  calculateX,
  calculateY,
  calculateZ,
  getAgencyFee,
  getMaxEligibility,
  monthsToRepay,
  roundUp,
  scheduleOf,
} from './formulas'
import type { AcceptedLoan, LoanChoice, Offer, Promotion } from './types'

const segments = {
  EXPAT: {
    allowedAge: EXPAT_ALLOWED_AGE,
    moratorium: EXPAT_MAX_MORA_PERIOD,
    days: EXPAT_SEGMENT_VALUE,
    mueCapAED: EXPAT_MUE_CAP_AED,
  },
  EMIRATI: {
    allowedAge: EMIRATI_ALLOWED_AGE,
    moratorium: EMIRATI_MAX_MORA_PERIOD,
    days: EMIRATI_SEGMENT_VALUE,
    mueCapAED: EMIRATI_MUE_CAP_AED,
  },
}

/** The limits of an offer that don't depend on the customer's choices. */
export function limitsOf(offer: Offer) {
  const { salary, currentLoanOutstanding = 0, debtBeingSettled = 0 } = offer
  const isExpat = offer.segment === SEGMENT_TYPE.EXPAT
  const { allowedAge, moratorium, days, mueCapAED } = isExpat ? segments.EXPAT : segments.EMIRATI
  const isShort = isShortTerm(offer.journeyType)
  const regulatoryCapMul =
    debtBeingSettled > 0
      ? calculateRegulatoryCapMul(offer.liabilitiesInformation, salary, offer.regulatoryCapMul)
      : offer.regulatoryCapMul
  const multiples = [offer.productCapMul, isExpat ? offer.mueMaxMul : EMIRATI_MUE_CAP_MULTIPLE, regulatoryCapMul]
  const leastAmount = offer.existingLoanCustomer ? MIN_TOP_UP + currentLoanOutstanding : MIN_ELIGIBILITY_DEFAULT
  return {
    maxTenor: Math.max(0, Math.floor(Math.min(12 * (allowedAge - offer.customerAge) - moratorium, offer.maxTenor))),
    leastTenor: isShort ? MIN_TENOR_DEFAULT_ST : MIN_TENOR_DEFAULT_BT,
    minEligibility: isShort ? MIN_ELIGIBILITY_ST : leastAmount,
    segmentBasedValue: isShort ? ST_SEGMENT_VALUE : days,
    maxEligilibiltyBasedOnCap: Math.min(offer.productCap, mueCapAED, Math.min(...multiples) * salary),
  }
}

/** The terms of the fees. A maximum of 0 means the default. */
const feeTermsOf = (promotion: Promotion = {}) => ({
  rate: promotion.actualProcessingFee ?? ACTUAL_PROCESSING_FEE_DEFAULT,
  processingFeeAed: promotion.processingFeeAed || PROCESSING_FEE_AED_DEFAULT,
  agencyFeeAed: promotion.agencyFeeAed || AGENCY_FEE_AED_DEFAULT,
  discount: promotion.processingFeeDiscount ?? PROCESSING_FEE_DISCOUNT_DEFAULT,
})

function feesOf(amount: number, productType?: LoanProductType, promotion?: Promotion) {
  const { rate, processingFeeAed, agencyFeeAed, discount } = feeTermsOf(promotion)
  const processingFee = Math.min(processingFeeAed, Math.max((amount * rate) / 100 - discount, 0)) * TAX_AMOUNT
  const agencyFee = Math.min(getAgencyFee(productType), agencyFeeAed) * TAX_AMOUNT
  return { agencyFee, totalFee: Math.round(processingFee + agencyFee) }
}

const rateOf = ({ interestRate }: Offer, promotion?: Promotion) =>
  Number(promotion?.actualInterestRate ?? Number(interestRate) - (promotion?.discountedInterestRate ?? 0))

/** The promotion that is part of the offer's own terms. It may lack a promotion code. */
export function promotionIn(offer: Offer): Promotion | undefined {
  const hasOwnFees = JSON.stringify(feeTermsOf(offer)) !== JSON.stringify(feeTermsOf())
  return hasOwnFees || rateOf(offer, offer) !== rateOf(offer) ? offer : undefined
}

/** All figures for the customer's choices, including the promotion if there is one. */
export function calculateLoan(offer: Offer, { amount, tenor, startDate, promotion }: LoanChoice) {
  const { salary, emiAvailable, currentLoanOutstanding = 0, debtBeingSettled = 0, firstSelectedDueDate } = offer
  const limits = limitsOf(offer)
  const interestRate = rateOf(offer, promotion)
  const rate = interestRate / 100
  const z = calculateZ(rate, limits.segmentBasedValue)
  const termsOver = (months: number) => ({ x: calculateX(rate, months), y: calculateY(rate, months), z, tenor: months })
  const capacityOver = (months: number) => emiAvailable - calculateMoratoriamEMI(emiAvailable, termsOver(months))
  const terms = termsOver(tenor)

  // The moratorium's share of an instalment depends on the term, so each term is checked against its own capacity.
  let minTenor = Math.min(limits.leastTenor, limits.maxTenor)
  while (minTenor < limits.maxTenor && roundUp(monthsToRepay(amount, capacityOver(minTenor), rate)) > minTenor)
    minTenor += 1

  const maxEligilibiltyBasedOnDSR = calculateMaxEligilibiltyBasedOnDSR(capacityOver(tenor), terms)
  const approxEMI = roundUp(calculateNewEMI(amount, terms))
  const firstDate = firstSelectedDueDate ? startDate || firstSelectedDueDate : bankToday()
  const loanSchedule = scheduleOf({
    amount,
    rate,
    tenor,
    emi: approxEMI,
    moraEMI: Math.round(calculateMORAEMI(amount, terms)),
    startDate: firstDate,
  })
  const fees = feesOf(amount, offer.productType, promotion)
  const loanAmount = amount - fees.totalFee
  const monthlyPayments = salary / 2 - emiAvailable

  return {
    ...limits,
    ...fees,
    interestRate,
    flatRate: (100 * calculateFlatRate(terms)).toFixed(2),
    maxEligilibiltyBasedOnDSR,
    maxEligibility: getMaxEligibility(limits.maxEligilibiltyBasedOnCap, maxEligilibiltyBasedOnDSR),
    minTenor,
    totalLoanAmountIncludingFees: amount,
    tenor,
    startDate: firstDate,
    approxEMI,
    loanSchedule,
    totalAmountPayable: loanSchedule.reduce((sum, { emi }) => sum + emi, 0),
    loanAmount,
    balanceAmount: loanAmount - currentLoanOutstanding - debtBeingSettled,
    currentMonthlyPayment: Math.abs(monthlyPayments),
    ammountLeftForExpenditure: salary - monthlyPayments - approxEMI,
  }
}

export type LoanFigures = ReturnType<typeof calculateLoan>

/** The maximum amount of an offer, reached with its longest term. */
export const largestLoan = (offer: Offer, promotion?: Promotion) =>
  calculateLoan(offer, { amount: 0, tenor: Math.max(1, limitsOf(offer).maxTenor), promotion }).maxEligibility

/** The term that results in the accepted instalment, or undefined if the offer has changed since. */
export function acceptedTermOf(offer: Offer, { amount = 0, installment }: AcceptedLoan) {
  const { leastTenor, maxTenor } = limitsOf(offer)
  const promotion = promotionIn(offer)
  for (let tenor = leastTenor; amount && tenor <= maxTenor; tenor += 1)
    if (calculateLoan(offer, { amount, tenor, promotion }).approxEMI === installment) return tenor
  return undefined
}

export type CalendarMonth = { title: string; data: number[] }

/** The proposed date of the first instalment, and later ones up to the 28th, as not every month has the other days. */
export function calendarListOf({ firstSelectedDueDate, latestDueDate = firstSelectedDueDate }: Offer) {
  const months: CalendarMonth[] = []
  if (!firstSelectedDueDate) return months
  for (
    let day = readDate(firstSelectedDueDate);
    !day.isAfter(readDate(latestDueDate), 'day');
    day = day.add(1, 'day')
  ) {
    if (day.date() > 28 && months.length) continue
    const title = day.format('YYYY-MM-01')
    if (months.at(-1)?.title !== title) months.push({ title, data: [] })
    months.at(-1)?.data.push(day.date())
  }
  return months
}
