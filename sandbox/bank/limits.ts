import { remember } from './memory'
import type { Customer } from './model'
import { cents } from './numbers'
import { refuse } from './refusal'

const limit = (maxTrxAmount: number, maxAmountDaily: number, maxAmountMonthly: number, maxCountDaily = 20) => ({
  maxTrxAmount,
  maxAmountDaily,
  maxAmountMonthly,
  maxCountDaily,
  maxCountMonthly: maxCountDaily * 10,
})

/** How much a customer may spend on each service, in dirhams. */
const limits = {
  WAVA: limit(100_000, 150_000, 1_000_000),
  LOCAL: limit(50_000, 75_000, 500_000),
  INFT: limit(50_000, 75_000, 500_000),
  QRIN: limit(35_000, 50_000, 200_000, 10),
  QRPK: limit(35_000, 50_000, 200_000, 10),
  QROC: limit(20_000, 35_000, 150_000, 10),
  CCP: limit(50_000, 75_000, 300_000, 10),
  PMTO: limit(50_000, 75_000, 300_000, 10),
  'cardless-cash': limit(5_000, 5_000, 30_000, 3),
}

export type LimitedService = keyof typeof limits
export const isLimited = (service: string): service is LimitedService => Object.hasOwn(limits, service)

const spending = remember((_customer: Customer): { service: LimitedService; dirhams: number; at: number }[] => [])

const UAE_OFFSET = 4 * 3_600_000
/** The day in the UAE, as 2026-12-31. */
export const dayOf = (moment: number) => new Date(moment + UAE_OFFSET).toISOString().slice(0, 10)

/** A service's limits, and how much of them the customer has used. */
export function limitOf(customer: Customer, service: LimitedService, now: number) {
  const usedIn = (period: string) => {
    const used = spending(customer).filter((one) => one.service === service && dayOf(one.at).startsWith(period))
    return [cents(used.reduce((sum, { dirhams }) => sum + dirhams, 0)), used.length] as const
  }
  const [dailyUsedAmount, dailyUsedCount] = usedIn(dayOf(now))
  const [monthlyUsedAmount, monthlyUsedCount] = usedIn(dayOf(now).slice(0, 7))
  return { ...limits[service], dailyUsedAmount, dailyUsedCount, monthlyUsedAmount, monthlyUsedCount }
}

/**
 * Refuses a payment over a limit. Returns a function that records the payment once the money has moved; that one
 * returns a function that removes it again.
 */
export function checkLimit(customer: Customer, service: LimitedService, dirhams: number, now: number) {
  const used = limitOf(customer, service, now)
  if (dirhams > used.maxTrxAmount) refuse('LM-2013', 'This is more than one payment may be.')
  if (used.dailyUsedCount >= used.maxCountDaily) refuse('DL-1300', 'No more payments can be made today.')
  if (used.dailyUsedAmount + dirhams > used.maxAmountDaily) refuse('DL-1200', 'This is over the daily limit.')
  if (used.monthlyUsedCount >= used.maxCountMonthly) refuse('LM-2012', 'No more payments can be made this month.')
  if (used.monthlyUsedAmount + dirhams > used.maxAmountMonthly) refuse('LM-2009', 'This is over the monthly limit.')
  const spent = { service, dirhams, at: now }
  return () => {
    spending(customer).push(spent)
    return () => void spending(customer).splice(spending(customer).indexOf(spent), 1)
  }
}
