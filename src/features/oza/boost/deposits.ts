import { ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS, ROUTE_BOOST_MAKE_DEPOSIT_REVIEW } from '@/core/navigation/routeNames'
import { sumAmounts } from '@/core/utils/amounts'
import { isRecord } from '@/core/utils/records'
import type { BoostLimits, DepositOrder, Group, ReviewParams } from './types'

/** A group is closed only when the bank calls it so. */
export const isClosed = ({ status }: Pick<Group, 'status'>) => status === 'EXPIRED' || status === 'DISSOLVED'

/** Of a member whose contribution isn't known, the bank asks what it must. */
export const minimumDeposit = (limits: BoostLimits, userContribution?: number) =>
  userContribution === 0 ? limits.minAmountTransferFirstTime : limits.minDepositNextTime

/** The group has no room for another deposit of this member. */
const takesNoMore = (limits: BoostLimits, userContribution?: number, currentGroupAmount = 0) =>
  currentGroupAmount > limits.amountAllowedPerGroup - minimumDeposit(limits, userContribution)

/** What a member can still do in a group that isn't closed. Whoever is invited has a first deposit to make. */
export const openWays = (
  limits: BoostLimits,
  { memberContribution, totalAmount, memberCount = 0 }: Partial<Group>,
) => ({
  mayDeposit: !takesNoMore(limits, memberContribution, totalAmount),
  mayInvite: !takesNoMore(limits, 0, totalAmount) && memberCount < limits.membersInGroup,
})

/** Why a member can pay in nothing more, if that is so. */
export function whyNoDeposit(limits: BoostLimits, userContribution?: number, currentGroupAmount = 0) {
  if ((userContribution ?? 0) >= limits.amountAllowedPerMember) return 'exceededMax'
  if (takesNoMore(limits, userContribution, currentGroupAmount)) return 'notAccepting'
  return undefined
}

/** A deposit earns the rate that the group reaches with it; `interestAmount` is that of a year. */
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

/** The amount comes alone or in a record; nothing where it can't be read. */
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
