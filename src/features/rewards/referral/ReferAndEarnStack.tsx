import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { referralRoutes } from './routes'
import NewReferralScreen from './screens/NewReferralScreen'
import ReferralCongratulationsScreen from './screens/ReferralCongratulationsScreen'
import ReferralEarningsScreen from './screens/ReferralEarningsScreen'
import ReferralErrorScreen from './screens/ReferralErrorScreen'
import ReferralHomeScreen from './screens/ReferralHomeScreen'
import ReferralStatusScreen from './screens/ReferralStatusScreen'
import ReferralStepsScreen from './screens/ReferralStepsScreen'

export default stack(referralRoutes, {
  [names.ROUTE_REFERRAL_AND_EARN_HOME]: () => <ReferralHomeScreen />,
  [names.ROUTE_REFERRAL_AND_EARN_STACK]: () => <ReferralHomeScreen showBack />,
  [names.ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL]: NewReferralScreen,
  [names.ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS]: ReferralCongratulationsScreen,
  [names.ROUTE_REFERRAL_AND_EARN_ERROR]: ReferralErrorScreen,
  [names.ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS]: ReferralEarningsScreen,
  [names.ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS]: ReferralStatusScreen,
  [names.ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS]: ReferralStepsScreen,
})
