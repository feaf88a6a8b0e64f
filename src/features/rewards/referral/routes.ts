import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { Referral } from './state'

export const referralRoutes = journey('signedIn', () => import('./ReferAndEarnStack'), {
  [names.ROUTE_REFERRAL_AND_EARN_HOME]: screen({
    entry: true,
    needs: ActionKeys.SERVICES_REFERRAL_VIEW,
    tab: BottomNavs.ReferAndEarn,
  }),
  // The same screen, but opened by another journey, with a back button.
  [names.ROUTE_REFERRAL_AND_EARN_STACK]: screen({ entry: true, needs: ActionKeys.SERVICES_REFERRAL_VIEW, hub: true }),
  [names.ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL]: screen(),
  [names.ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS]: screen<{ name?: string }>(),
  [names.ROUTE_REFERRAL_AND_EARN_ERROR]: screen<{ errorCode?: string }>(),
  [names.ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS]: screen(),
  [names.ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS]: screen<{ referred?: Referral }>(),
  [names.ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS]: screen(),
})
