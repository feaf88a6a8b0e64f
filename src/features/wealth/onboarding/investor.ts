import { daysUntil } from '@/core/utils/dates'
import type { WealthCriteria } from '@/features/products/holdings/types'
import type { Investor, RiskResult } from './types'

/**
 * True unless the customer is known not to be an investor. If it isn't known, the investors' journeys open and show why
 * the customer can't start them.
 */
export const mayBeInvestor = ({ accounts, onboardable }: Investor) => (accounts ? accounts.length > 0 : !onboardable)

/**
 * For the home page, which shows offers only to known investors. Long-standing ones may have no classification yet, so
 * their products count, too.
 */
export const isKnownInvestor = ({ onboardable, clientClassification }: WealthCriteria, hasWealthProducts: boolean) =>
  !onboardable && (Boolean(clientClassification) || hasWealthProducts)

export const isProfileExpired = ({ nextRenewalDate }: RiskResult) => daysUntil(nextRenewalDate) <= 0

/** The rating in the form of the text keys, "R1" to "R5". Undefined for any other. */
export const ratingOf = ({ riskRating }: RiskResult) => {
  const [, level] = /^r?([1-5])$/i.exec(String(riskRating ?? '').trim()) ?? []
  return level && `R${level}`
}
