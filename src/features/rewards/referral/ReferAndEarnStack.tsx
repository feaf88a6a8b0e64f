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
import { stack } from '@/core/navigation/screens'
import { referralRoutes } from './routes'
import { NewReferralScreen, ReferralCongratulationsScreen, ReferralErrorScreen } from './screens/newReferral'
import {
  ReferralEarningsScreen,
  ReferralHomeScreen,
  ReferralStatusScreen,
  ReferralStepsScreen,
} from './screens/tracking'

export default stack(referralRoutes, {
  [ROUTE_REFERRAL_AND_EARN_HOME]: () => <ReferralHomeScreen />,
  [ROUTE_REFERRAL_AND_EARN_STACK]: () => <ReferralHomeScreen showBack />,
  [ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL]: NewReferralScreen,
  [ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS]: ReferralCongratulationsScreen,
  [ROUTE_REFERRAL_AND_EARN_ERROR]: ReferralErrorScreen,
  [ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS]: ReferralEarningsScreen,
  [ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS]: ReferralStatusScreen,
  [ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS]: ReferralStepsScreen,
})
