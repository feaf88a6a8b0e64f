import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { boostRouteMap } from './routes'
import AddFundsInfo from './screens/AddFundsInfo'
import AvatarSelection from './screens/AvatarSelection'
import DepositError from './screens/DepositError'
import GroupCreation from './screens/GroupCreation'
import GroupCreationError from './screens/GroupCreationError'
import GroupHistory from './screens/GroupHistory'
import GroupInterstSlab from './screens/GroupInterstSlab'
import GroupLeaveConfirmation from './screens/GroupLeaveConfirmation'
import GroupLeaveSuccess from './screens/GroupLeaveSuccess'
import JoinErrorScreen from './screens/JoinErrorScreen'
import NewFundsErrorScreen from './screens/NewFundsErrorScreen'
import OzaBoostDashboard from './screens/OzaBoostDashboard'
import OzaBoostMakeDepositLanding from './screens/OzaBoostMakeDepositLanding'
import OzaBoostMakeDepositReview from './screens/OzaBoostMakeDepositReview'
import OzaBoostMakeDepositSuccess from './screens/OzaBoostMakeDepositSuccess'
import ReferralCodeScreen from './screens/ReferralCodeScreen'
import './texts'

export default stack(boostRouteMap, {
  [names.ROUTE_BOOST_DASHBOARD_VIEW]: OzaBoostDashboard,
  [names.ROUTE_BOOST_REFERRALCODE_SCREEN]: ReferralCodeScreen,
  [names.ROUTE_BOOST_GROUP_CREATION]: GroupCreation,
  [names.ROUTE_BOOST_GROUP_CREATION_ERORR]: GroupCreationError,
  [names.ROUTE_BOOST_AVATAR_SELECTION]: AvatarSelection,
  [names.ROUTE_BOOST_JOIN_GROUP_ERROR]: JoinErrorScreen,
  [names.ROUTE_BOOST_GROUP_HISTORY]: GroupHistory,
  [names.ROUTE_BOOST_GROUP_INTEREST_SLAB]: GroupInterstSlab,
  [names.ROUTE_BOOST_MAKE_DEPOSIT_LANDING]: OzaBoostMakeDepositLanding,
  [names.ROUTE_BOOST_MAKE_DEPOSIT_REVIEW]: OzaBoostMakeDepositReview,
  [names.ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS]: OzaBoostMakeDepositSuccess,
  [names.ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS]: AddFundsInfo,
  [names.ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR]: NewFundsErrorScreen,
  [names.ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION]: GroupLeaveConfirmation,
  [names.ROUTE_BOOST_GROUP_LEAVE_SUCCESS]: GroupLeaveSuccess,
  [names.ROUTE_BOOST_MAKE_DEPOSIT_ERROR]: DepositError,
})
