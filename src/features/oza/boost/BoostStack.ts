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
  ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS,
  ROUTE_BOOST_MAKE_DEPOSIT_ERROR,
  ROUTE_BOOST_MAKE_DEPOSIT_LANDING,
  ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR,
  ROUTE_BOOST_MAKE_DEPOSIT_REVIEW,
  ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS,
  ROUTE_BOOST_REFERRALCODE_SCREEN,
} from '@/core/navigation/routeNames'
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
  [ROUTE_BOOST_DASHBOARD_VIEW]: OzaBoostDashboard,
  [ROUTE_BOOST_REFERRALCODE_SCREEN]: ReferralCodeScreen,
  [ROUTE_BOOST_GROUP_CREATION]: GroupCreation,
  [ROUTE_BOOST_GROUP_CREATION_ERORR]: GroupCreationError,
  [ROUTE_BOOST_AVATAR_SELECTION]: AvatarSelection,
  [ROUTE_BOOST_JOIN_GROUP_ERROR]: JoinErrorScreen,
  [ROUTE_BOOST_GROUP_HISTORY]: GroupHistory,
  [ROUTE_BOOST_GROUP_INTEREST_SLAB]: GroupInterstSlab,
  [ROUTE_BOOST_MAKE_DEPOSIT_LANDING]: OzaBoostMakeDepositLanding,
  [ROUTE_BOOST_MAKE_DEPOSIT_REVIEW]: OzaBoostMakeDepositReview,
  [ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS]: OzaBoostMakeDepositSuccess,
  [ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS]: AddFundsInfo,
  [ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR]: NewFundsErrorScreen,
  [ROUTE_BOOST_GROUP_LEAVE_CONFIRMATION]: GroupLeaveConfirmation,
  [ROUTE_BOOST_GROUP_LEAVE_SUCCESS]: GroupLeaveSuccess,
  [ROUTE_BOOST_MAKE_DEPOSIT_ERROR]: DepositError,
})
