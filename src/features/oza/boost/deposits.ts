import { ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS, ROUTE_BOOST_MAKE_DEPOSIT_REVIEW } from '@/core/navigation/routeNames'
import { sumAmounts } from '@/core/utils/amounts'
import type { BoostLimits, DepositOrder, ReviewParams } from './types'

export const minimumDeposit = (limits: BoostLimits, userContribution: number) =>
  userContribution ? limits.minDepositNextTime : limits.minAmountTransferFirstTime

/** Why a member can pay in nothing more, if that is so. */
export function whyNoDeposit(limits: BoostLimits, userContribution: number, currentGroupAmount: number) {
  if (userContribution >= limits.amountAllowedPerMember) return 'exceededMax'
  if (currentGroupAmount > limits.amountAllowedPerGroup - minimumDeposit(limits, userContribution))
    return 'notAccepting'
  return undefined
}

/** A deposit earns the rate that the group reaches with it; `interestAmount` is that of a year. */
export function depositOf(
  params: ReviewParams,
  depositAmount: number,
  getInterestRate: (total: number) => string,
): DepositOrder {
  const interestRate = getInterestRate(sumAmounts([params.currentGroupAmount, depositAmount]))
  return {
    ...params,
    depositAmount,
    interestRate,
    interestAmount: Math.round(depositAmount * Number(interestRate)) / 100,
  }
}

export type NewFundsErrorTypes = 'NO_NEW_FUNDS' | 'NOT_ENOUGH_NEW_FUNDS' | 'PARTIAL_NEW_FUNDS'

export const getNewFundsErrorCode = (newFunds: number, minAmount: number): NewFundsErrorTypes =>
  newFunds === 0 ? 'NO_NEW_FUNDS' : newFunds < minAmount ? 'NOT_ENOUGH_NEW_FUNDS' : 'PARTIAL_NEW_FUNDS'

export function getNewFundsErrorDetails(errorCode?: NewFundsErrorTypes) {
  const isPartial = errorCode === 'PARTIAL_NEW_FUNDS'
  const kind = isPartial ? 'partial' : errorCode === 'NOT_ENOUGH_NEW_FUNDS' ? 'notEnough' : 'zero'
  return {
    title: `codes.oza.boost.makeDeposit.newFundsError.${kind}.title`,
    message: `codes.oza.boost.makeDeposit.newFundsError.${kind}.message`,
    primaryCta: `codes.oza.boost.makeDeposit.newFundsError.${kind}.primaryCta`,
    secondaryCta: isPartial ? 'codes.oza.boost.makeDeposit.newFundsError.partial.secondaryCta' : undefined,
    primaryCtaRoute: isPartial ? ROUTE_BOOST_MAKE_DEPOSIT_REVIEW : ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS,
    whatNewFund: 'codes.oza.boost.makeDeposit.newFundsError.newFundsMeams',
  }
}
