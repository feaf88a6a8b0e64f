import {
  ROUTE_AHSEN_CHARITY,
  ROUTE_CHARITY_REVIEW,
  ROUTE_CHARITY_SUCCESS,
  ROUTE_LIST_CHARITIES,
  ROUTE_SELECT_CHARITY_AMOUNT,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { charityRoutes } from './routes'
import AhsenCharityScreen from './screens/AhsenCharityScreen'
import CharityAmountScreen from './screens/CharityAmountScreen'
import CharityContributionReviewScreen from './screens/CharityContributionReviewScreen'
import CharityListScreen from './screens/CharityListScreen'
import CharitySuccessScreen from './screens/CharitySuccessScreen'
import './texts'

export default stack(charityRoutes, {
  [ROUTE_LIST_CHARITIES]: CharityListScreen,
  [ROUTE_AHSEN_CHARITY]: AhsenCharityScreen,
  [ROUTE_SELECT_CHARITY_AMOUNT]: CharityAmountScreen,
  [ROUTE_CHARITY_REVIEW]: CharityContributionReviewScreen,
  [ROUTE_CHARITY_SUCCESS]: CharitySuccessScreen,
})
