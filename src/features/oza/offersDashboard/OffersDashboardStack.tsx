import { createStackNavigator } from '@react-navigation/stack'
import CommonMessageScreen from '@/core/components/messages/CommonMessageScreen'
import {
  ROUTE_CMN_MESSAGE,
  ROUTE_EARLY_BIRD_CASHBACK_INFO,
  ROUTE_MOTOR_INSURANCE_COMING_SOON,
  ROUTE_OFFERS_DASHBOARD,
  ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS,
  ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS,
  ROUTE_OZA_VIEW_OFFER_DETAILS,
} from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, type Screen, screensOf, stackOptions } from '@/core/navigation/screens'
import OffersHomeScreen from './screens/OffersHomeScreen'
import './texts'

const Stack = createStackNavigator()

/** A page that has the whole screen, without the tabs. */
const alone = (component: Screen) => ({ component, initialParams: { tabBarVisible: false } })

const routes = routeTable({
  [ROUTE_OFFERS_DASHBOARD]: OffersHomeScreen,
  [ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS]: lazyScreen(() => import('./screens/AllProductsScreen')),
  [ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY]: alone(lazyScreen(() => import('./screens/AddCustomerStoryScreen'))),
  [ROUTE_OZA_VIEW_OFFER_DETAILS]: alone(lazyScreen(() => import('./screens/OfferDetailsScreen'))),
  [ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS]: alone(
    lazyScreen(() => import('./screens/AddCustomerStorySuccessScreen')),
  ),
  [ROUTE_CMN_MESSAGE]: alone(CommonMessageScreen),
  [ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS]: alone(lazyScreen(() => import('./screens/OffersViewAllScreen'))),
  [ROUTE_EARLY_BIRD_CASHBACK_INFO]: alone(
    lazyScreen(() => import('@/features/oza/cashback/screens/EarlyBirdCashbackScreen')),
  ),
  [ROUTE_MOTOR_INSURANCE_COMING_SOON]: alone(
    lazyScreen(() => import('@/features/oza/cashback/screens/MotorInsuranceComingSoonScreen')),
  ),
})

export default function OffersDashboardStack() {
  return (
    <Stack.Navigator initialRouteName={ROUTE_OFFERS_DASHBOARD} screenOptions={stackOptions}>
      {screensOf(routes, Stack.Screen)}
    </Stack.Navigator>
  )
}
