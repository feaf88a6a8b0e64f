import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { NewFundsErrorTypes } from './deposits'
import type { ChosenIcon, DepositOrder, Group, ReviewParams } from './types'

/** Savings groups. */
export const boostRouteMap = journey('signedIn', () => import('./BoostStack'), {
  [names.ROUTE_BOOST_STACK]: names.ROUTE_BOOST_DASHBOARD_VIEW,
  [names.ROUTE_BOOST_JOIN_SCREEN]: names.ROUTE_BOOST_REFERRALCODE_SCREEN,
  [names.ROUTE_BOOST_DASHBOARD_VIEW]: screen({ entry: true, needs: ActionKeys.OZA_BOOST_VIEW, hub: true }),
  [names.ROUTE_BOOST_REFERRALCODE_SCREEN]: screen({ entry: true, needs: ActionKeys.OZA_BOOST_GROUP_JOIN }),
  [names.ROUTE_BOOST_GROUP_CREATION]: screen<{ selectedAvatar?: ChosenIcon }>(),
  [names.ROUTE_BOOST_GROUP_CREATION_ERORR]: screen<{ errorType?: string }>(),
  [names.ROUTE_BOOST_AVATAR_SELECTION]: screen<{ groupName?: string; selectedAvatar?: ChosenIcon }>(),
  [names.ROUTE_BOOST_JOIN_GROUP_ERROR]: screen<{ errorType?: string }>(),
  [names.ROUTE_BOOST_GROUP_HISTORY]: screen<{ groupCode: string }>({ hub: true }),
  [names.ROUTE_BOOST_GROUP_INTEREST_SLAB]: screen<{ slabName?: string }>(),
  [names.ROUTE_BOOST_MAKE_DEPOSIT_LANDING]: screen<{ group: Group }>(),
  [names.ROUTE_BOOST_MAKE_DEPOSIT_REVIEW]: screen<DepositOrder>(),
  [names.ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS]: screen<{ order: DepositOrder; reference?: string }>(),
  [names.ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS]: screen<{ accountNo: string; groupCode: string }>(),
  [names.ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR]: screen<{
    errorCode: NewFundsErrorTypes
    reviewParams: ReviewParams
    newFunds: number
    minAmount: number
    groupEndDate?: string
  }>(),
  [names.ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION]: screen<{
    groupCode: string
    isMemberContributed?: boolean
    hasClosed?: boolean
  }>(),
  [names.ROUTE_BOOST_GROUP_LEAVE_SUCCESS]: screen<{
    isMemberContributed?: boolean
    amount?: number
    accNum?: string
  }>(),
  [names.ROUTE_BOOST_MAKE_DEPOSIT_ERROR]: screen<{ userContribution?: number; currentGroupAmount?: number }>(),
})
