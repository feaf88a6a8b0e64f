import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { charityRoutes } from './routes'
import AhsenCharityScreen from './screens/AhsenCharityScreen'
import CharityAmountScreen from './screens/CharityAmountScreen'
import CharityContributionReviewScreen from './screens/CharityContributionReviewScreen'
import CharityListScreen from './screens/CharityListScreen'
import CharitySuccessScreen from './screens/CharitySuccessScreen'
import './texts'

export default stack(charityRoutes, {
  [names.ROUTE_LIST_CHARITIES]: CharityListScreen,
  [names.ROUTE_AHSEN_CHARITY]: AhsenCharityScreen,
  [names.ROUTE_SELECT_CHARITY_AMOUNT]: CharityAmountScreen,
  [names.ROUTE_CHARITY_REVIEW]: CharityContributionReviewScreen,
  [names.ROUTE_CHARITY_SUCCESS]: CharitySuccessScreen,
})
