import {
  ROUTE_EARLY_BIRD_CASHBACK_INFO,
  ROUTE_MOTOR_INSURANCE_COMING_SOON,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS,
  ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS,
  ROUTE_OFFERS_DASHBOARD,
  ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS,
  ROUTE_OZA_VIEW_OFFER_DETAILS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { offersRoutes } from './routes'
import EarlyBirdCashbackScreen from '../cashback/screens/EarlyBirdCashbackScreen'
import MotorInsuranceComingSoonScreen from '../cashback/screens/MotorInsuranceComingSoonScreen'
import AddCustomerStoryScreen from './screens/AddCustomerStoryScreen'
import AddCustomerStorySuccessScreen from './screens/AddCustomerStorySuccessScreen'
import AllProductsScreen from './screens/AllProductsScreen'
import OfferDetailsScreen from './screens/OfferDetailsScreen'
import OffersHomeScreen from './screens/OffersHomeScreen'
import OffersViewAllScreen from './screens/OffersViewAllScreen'
import './texts'

export default stack(offersRoutes, {
  [ROUTE_OFFERS_DASHBOARD]: OffersHomeScreen,
  [ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS]: AllProductsScreen,
  [ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS]: OffersViewAllScreen,
  [ROUTE_OZA_VIEW_OFFER_DETAILS]: OfferDetailsScreen,
  [ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY]: AddCustomerStoryScreen,
  [ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS]: AddCustomerStorySuccessScreen,
  [ROUTE_EARLY_BIRD_CASHBACK_INFO]: EarlyBirdCashbackScreen,
  [ROUTE_MOTOR_INSURANCE_COMING_SOON]: MotorInsuranceComingSoonScreen,
})
