import { daysUntil } from '@/core/utils/dates'
import type { WealthCriteria } from '@/features/products/holdings/types'
import type { Investor, RiskResult } from './types'

/** Whoever isn't known to be none: the journeys of investors tell by themselves why somebody can't start them. */
export const mayBeInvestor = ({ accounts, onboardable }: Investor) => (accounts ? accounts.length > 0 : !onboardable)

/** For the home, which makes no offer on a guess. An investor of long ago may not be classified yet. */
export const isKnownInvestor = ({ onboardable, clientClassification }: WealthCriteria, hasWealthProducts: boolean) =>
  !onboardable && (Boolean(clientClassification) || hasWealthProducts)

export const isProfileExpired = ({ nextRenewalDate }: RiskResult) => daysUntil(nextRenewalDate) <= 0

/** The rating as the texts know it, "R1" to "R5"; nothing for any other. */
export const ratingOf = ({ riskRating }: RiskResult) => {
  const [, level] = /^r?([1-5])$/i.exec(String(riskRating ?? '').trim()) ?? []
  return level && `R${level}`
}
