import {
  ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS,
  ROUTE_REFERRAL_AND_EARN_ERROR,
  ROUTE_REFERRAL_AND_EARN_HOME,
  ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL,
  ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS,
  ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS,
  ROUTE_REFERRAL_AND_EARN_STACK,
  ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { Referral } from './state'

export const referralRoutes = journey('signedIn', () => import('./ReferAndEarnStack'), {
  [ROUTE_REFERRAL_AND_EARN_HOME]: screen({ entry: true, tab: BottomNavs.ReferAndEarn }),
  // The same home over another journey, with a way back to it.
  [ROUTE_REFERRAL_AND_EARN_STACK]: screen({ entry: true, hub: true }),
  [ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL]: screen(),
  [ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS]: screen<{ name?: string }>(),
  [ROUTE_REFERRAL_AND_EARN_ERROR]: screen<{ errorCode?: string }>(),
  [ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS]: screen(),
  [ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS]: screen<{ referred?: Referral }>(),
  [ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS]: screen(),
})
