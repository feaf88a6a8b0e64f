import { bankDay, readDate } from '@/core/utils/dates'
import { AGENCY_FEE_AED_DEFAULT } from '../shared/loansConstants'
import { type LoanProductType, PRODUCT_TYPE } from '../shared/loansEnums'
import type { ScheduleEntry } from './types'

/*
 * For a loan with a reducing balance: an amount A costs A · x / y a month. The moratorium's interest, A · z, is spread
 * evenly over the instalments. Rates are yearly, as fractions.
 */
type Terms = { x: number; y: number; z: number; tenor: number }

/** With a year of 365 days, an average month is a twelfth of it. */
export const calculateMonthlyInterest365DayYear = (rate: number) => rate / 12
export const calculateI = (rate: number) => 1 + calculateMonthlyInterest365DayYear(rate)

export const calculateX = (rate: number, tenor: number) =>
  rate ? (calculateI(rate) - 1) * calculateI(rate) ** tenor : 1
export const calculateY = (rate: number, tenor: number) => (rate ? calculateI(rate) ** tenor - 1 : tenor)
export const calculateZ = (rate: number, segmentBasedValue: number) => (rate * segmentBasedValue) / 365

export const calculateMORAEMI = (amount: number, { z, tenor }: Terms) => (amount * z) / tenor
export const calculateNewEMI = (amount: number, terms: Terms) =>
  (amount * terms.x) / terms.y + calculateMORAEMI(amount, terms)
/** The moratorium's part of an instalment that uses the full monthly capacity. */
export const calculateMoratoriamEMI = (emiAvailable: number, terms: Terms) =>
  (emiAvailable * calculateMORAEMI(1, terms)) / calculateNewEMI(1, terms)
export const calculateMaxEligilibiltyBasedOnDSR = (capacity: number, { x, y }: Terms) => (capacity * y) / x
/** The share of the monthly capacity that the first month's interest uses. */
export const calculateO = (capacity: number, amount: number, rate: number) =>
  (amount * calculateMonthlyInterest365DayYear(rate)) / capacity
export const calculateFlatRate = ({ x, y, tenor }: Terms) => (((tenor * x) / y - 1) * 12) / tenor

export const getMaxEligibility = (basedOnCap: number, basedOnDSR: number) =>
  Math.max(0, Math.floor(Math.min(basedOnCap, basedOnDSR)))

/** Under Islamic finance the bank buys and sells the goods as the customer's agent. */
export const getAgencyFee = (productType?: LoanProductType) =>
  productType === PRODUCT_TYPE.ISLAMIC ? AGENCY_FEE_AED_DEFAULT : 0

/** Rounds up, but ignores floating-point errors. */
export const roundUp = (value: number) => Math.ceil(value - 1e-7)

/** The number of months to repay an amount, or Infinity if the capacity doesn't exceed the interest. */
export function monthsToRepay(amount: number, capacity: number, rate: number) {
  const share = calculateO(capacity, amount, rate)
  if (!(capacity > 0 && share < 1)) return Infinity
  return rate ? Math.log10(1 / (1 - share)) / Math.log10(calculateI(rate)) : amount / capacity
}

type Plan = { amount: number; rate: number; tenor: number; emi: number; moraEMI: number; startDate: string }

/** The instalments in whole dirhams. The last one repays the remaining balance. */
export function scheduleOf({ amount, rate, tenor, emi, moraEMI, startDate }: Plan): ScheduleEntry[] {
  const months = Math.floor(tenor)
  let os = amount
  return Array.from({ length: months }, (_, month) => {
    const interest = Math.round(os * calculateMonthlyInterest365DayYear(rate))
    const totalInterest = interest + moraEMI
    const principal = month === months - 1 ? os : Math.min(os, emi - totalInterest)
    os -= principal
    const paymentDate = bankDay(readDate(startDate).add(month, 'month'))
    return { paymentDate, interest, totalInterest, principal, os, emi: principal + totalInterest, moraEMI }
  })
}
