import '../cashback/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import EarlyBirdCashbackScreen from '../cashback/screens/EarlyBirdCashbackScreen'
import MotorInsuranceComingSoonScreen from '../cashback/screens/MotorInsuranceComingSoonScreen'
import { offersRoutes } from './routes'
import AddCustomerStoryScreen from './screens/AddCustomerStoryScreen'
import AddCustomerStorySuccessScreen from './screens/AddCustomerStorySuccessScreen'
import AllProductsScreen from './screens/AllProductsScreen'
import OfferDetailsScreen from './screens/OfferDetailsScreen'
import OffersDashboardScreen from './screens/OffersDashboardScreen'
import OffersViewAllScreen from './screens/OffersViewAllScreen'
import './texts'

export default stack(offersRoutes, {
  [names.ROUTE_OFFERS_DASHBOARD]: OffersDashboardScreen,
  [names.ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS]: AllProductsScreen,
  [names.ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS]: OffersViewAllScreen,
  [names.ROUTE_OZA_VIEW_OFFER_DETAILS]: OfferDetailsScreen,
  [names.ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY]: AddCustomerStoryScreen,
  [names.ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS]: AddCustomerStorySuccessScreen,
  [names.ROUTE_EARLY_BIRD_CASHBACK_INFO]: EarlyBirdCashbackScreen,
  [names.ROUTE_MOTOR_INSURANCE_COMING_SOON]: MotorInsuranceComingSoonScreen,
})
