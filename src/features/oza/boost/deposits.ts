import { ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS, ROUTE_BOOST_MAKE_DEPOSIT_REVIEW } from '@/core/navigation/routeNames'
import { sumAmounts } from '@/core/utils/amounts'
import { isRecord } from '@/core/utils/records'
import type { BoostLimits, DepositOrder, Group, ReviewParams } from './types'

/** Only these statuses mean that a group is closed. */
export const isClosed = ({ status }: Pick<Group, 'status'>) => status === 'EXPIRED' || status === 'DISSOLVED'

/** If the contribution is unknown, the lower minimum applies and the bank checks the deposit. */
export const minimumDeposit = (limits: BoostLimits, userContribution?: number) =>
  userContribution === 0 ? limits.minAmountTransferFirstTime : limits.minDepositNextTime

/** Whether the group's limit leaves no room for this member's smallest deposit. */
const isFull = (limits: BoostLimits, userContribution?: number, currentGroupAmount = 0) =>
  currentGroupAmount > limits.amountAllowedPerGroup - minimumDeposit(limits, userContribution)

/** What is still possible in an open group. An invitation needs room for the new member's first deposit. */
export const openWays = (
  limits: BoostLimits,
  { memberContribution, totalAmount, memberCount = 0 }: Partial<Group>,
) => ({
  mayDeposit: !isFull(limits, memberContribution, totalAmount),
  mayInvite: !isFull(limits, 0, totalAmount) && memberCount < limits.membersInGroup,
})

/** The reason why a member can't make another deposit, if there is one. */
export function whyNoDeposit(limits: BoostLimits, userContribution?: number, currentGroupAmount = 0) {
  if ((userContribution ?? 0) >= limits.amountAllowedPerMember) return 'exceededMax'
  if (isFull(limits, userContribution, currentGroupAmount)) return 'notAccepting'
  return undefined
}

/**
 * Calculates a deposit. It earns the rate that the group reaches with it. `interestAmount` is the interest of one year.
 */
export function depositOf(
  params: ReviewParams,
  depositAmount: number,
  getInterestRate: (total: number) => string,
): DepositOrder {
  const interestRate = getInterestRate(sumAmounts([params.currentGroupAmount ?? 0, depositAmount]))
  return {
    ...params,
    depositAmount,
    interestRate,
    interestAmount: Math.round(depositAmount * Number(interestRate)) / 100,
  }
}

/** Reads the amount, which is sent alone or in a record. Undefined if it is unreadable. */
export function newFundsIn(data: unknown) {
  const amount = isRecord(data) ? data.newFunds : data
  const newFunds = Number(amount ?? NaN)
  return amount === '' || Number.isNaN(newFunds) ? undefined : newFunds
}

export type NewFundsErrorTypes = 'NO_NEW_FUNDS' | 'NOT_ENOUGH_NEW_FUNDS' | 'PARTIAL_NEW_FUNDS'

export const getNewFundsErrorCode = (newFunds: number, minAmount: number): NewFundsErrorTypes =>
  newFunds === 0 ? 'NO_NEW_FUNDS' : newFunds < minAmount ? 'NOT_ENOUGH_NEW_FUNDS' : 'PARTIAL_NEW_FUNDS'

export function getNewFundsErrorDetails(errorCode?: NewFundsErrorTypes) {
  const isPartial = errorCode === 'PARTIAL_NEW_FUNDS'
  const kind = isPartial ? 'partial' : errorCode === 'NOT_ENOUGH_NEW_FUNDS' ? 'notEnough' : 'zero'
  return {
    title: `codes.oza.boost.makeDeposit.newFundsError.${kind}.title` as const,
    message: `codes.oza.boost.makeDeposit.newFundsError.${kind}.message` as const,
    primaryCta: `codes.oza.boost.makeDeposit.newFundsError.${kind}.primaryCta` as const,
    secondaryCta: isPartial ? ('codes.oza.boost.makeDeposit.newFundsError.partial.secondaryCta' as const) : undefined,
    primaryCtaRoute: isPartial ? ROUTE_BOOST_MAKE_DEPOSIT_REVIEW : ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS,
    whatNewFund: 'codes.oza.boost.makeDeposit.newFundsError.newFundsMeams' as const,
  }
}
