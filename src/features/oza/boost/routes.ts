import {
  ROUTE_BOOST_AVATAR_SELECTION,
  ROUTE_BOOST_DASHBOARD_VIEW,
  ROUTE_BOOST_GROUP_CREATION,
  ROUTE_BOOST_GROUP_CREATION_ERORR,
  ROUTE_BOOST_GROUP_HISTORY,
  ROUTE_BOOST_GROUP_INTEREST_SLAB,
  ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION,
  ROUTE_BOOST_GROUP_LEAVE_SUCCESS,
  ROUTE_BOOST_JOIN_GROUP_ERROR,
  ROUTE_BOOST_JOIN_SCREEN,
  ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS,
  ROUTE_BOOST_MAKE_DEPOSIT_ERROR,
  ROUTE_BOOST_MAKE_DEPOSIT_LANDING,
  ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR,
  ROUTE_BOOST_MAKE_DEPOSIT_REVIEW,
  ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS,
  ROUTE_BOOST_REFERRALCODE_SCREEN,
  ROUTE_BOOST_STACK,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { NewFundsErrorTypes } from './deposits'
import type { ChosenIcon, DepositOrder, Group, ReviewParams } from './types'

/** Savings groups. */
export const boostRouteMap = journey('signedIn', () => import('./BoostStack'), {
  [ROUTE_BOOST_STACK]: ROUTE_BOOST_DASHBOARD_VIEW,
  [ROUTE_BOOST_JOIN_SCREEN]: ROUTE_BOOST_REFERRALCODE_SCREEN,
  [ROUTE_BOOST_DASHBOARD_VIEW]: screen({ entry: true, hub: true }),
  [ROUTE_BOOST_REFERRALCODE_SCREEN]: screen({ entry: true }),
  [ROUTE_BOOST_GROUP_CREATION]: screen<{ selectedAvatar?: ChosenIcon }>(),
  [ROUTE_BOOST_GROUP_CREATION_ERORR]: screen<{ errorType?: string }>(),
  [ROUTE_BOOST_AVATAR_SELECTION]: screen<{ groupName?: string; selectedAvatar?: ChosenIcon }>(),
  [ROUTE_BOOST_JOIN_GROUP_ERROR]: screen<{ errorType?: string }>(),
  [ROUTE_BOOST_GROUP_HISTORY]: screen<{ groupCode: string }>({ hub: true }),
  [ROUTE_BOOST_GROUP_INTEREST_SLAB]: screen<{ slabName?: string }>(),
  [ROUTE_BOOST_MAKE_DEPOSIT_LANDING]: screen<{ group: Group }>(),
  [ROUTE_BOOST_MAKE_DEPOSIT_REVIEW]: screen<DepositOrder>(),
  [ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS]: screen<{ order: DepositOrder; reference?: string }>(),
  [ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS]: screen<{ accountNo: string; groupCode: string }>(),
  [ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR]: screen<{
    errorCode: NewFundsErrorTypes
    reviewParams: ReviewParams
    newFunds: number
    minAmount: number
    groupEndDate?: string
  }>(),
  [ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION]: screen<{ groupCode: string; isMemberContributed?: boolean }>(),
  [ROUTE_BOOST_GROUP_LEAVE_SUCCESS]: screen<{ isMemberContributed?: boolean; amount?: number; accNum?: string }>(),
  [ROUTE_BOOST_MAKE_DEPOSIT_ERROR]: screen<{ userContribution?: number; currentGroupAmount?: number }>(),
})
