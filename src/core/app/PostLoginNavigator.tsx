import { createStackNavigator } from '@react-navigation/stack'
import {
  ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE,
  ROUTE_APP_LANGUAGE_SWITCH,
  ROUTE_CARD_INFO_VIEW,
  ROUTE_COUNTRY_LIST,
  ROUTE_DASHBOARD,
  ROUTE_DASHBOARD_CUSTOMIZE,
  ROUTE_DASH_UNCOLLECTED_CHARGES,
  ROUTE_DEEPLINK_ENT_SCREEN,
  ROUTE_LOAN_REPAYMENT_ACTIVITY,
  ROUTE_POSTLOGIN_OTP,
  ROUTE_PRODUCT_INFO_DETAIL_VIEW,
  ROUTE_PRODUCT_INFO_VIEW,
  ROUTE_PRODUCT_LIST_VIEW,
  ROUTE_UPDATE_PASSWORD,
  ROUTE_USERNAME_RESET,
  ROUTE_WEBVIEW_LOAED,
} from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, screensOf, stackOptions } from '@/core/navigation/screens'
import { BottomNavs } from '@/features/dashboard/tabs/bottomNavs'
import { productsRouteMap } from '@/features/products/legacy/productsRouteMap'
import BottomTabNavigator from './BottomTabNavigator'
import { keepHome } from './homeRouter'

export { preloadHome } from './tabs'

const Stack = createStackNavigator()

/** Every journey of customers who have signed in. It opens over the tabs. */
const routes = routeTable({
  [ROUTE_DASHBOARD]: BottomTabNavigator,
  [BottomNavs.Main]: BottomTabNavigator,
  [ROUTE_DEEPLINK_ENT_SCREEN]: lazyScreen(() => import('@/core/navigation/DeepLinkEntitlementGate')),
  // For the journeys that have none in their own stack.
  [ROUTE_POSTLOGIN_OTP]: lazyScreen(() => import('@/features/access/otp/screens/PostLoginOTPScreen')),
  [ROUTE_UPDATE_PASSWORD]: lazyScreen(() => import('@/features/access/recovery/screens/UpdatePasswordScreen')),
  [ROUTE_USERNAME_RESET]: lazyScreen(() => import('@/features/access/recovery/screens/ChangeUsernameScreen')),
  [ROUTE_APP_LANGUAGE_SWITCH]: lazyScreen(() => import('@/features/access/landing/screens/LanguageSwitchConfirmation')),
  [ROUTE_DASHBOARD_CUSTOMIZE]: lazyScreen(
    () => import('@/features/dashboard/customise/screens/CustomizeDashboardScreen'),
  ),
  [ROUTE_PRODUCT_INFO_VIEW]: lazyScreen(() => import('@/features/products/accounts/screens/ProductInfoView')),
  [ROUTE_PRODUCT_INFO_DETAIL_VIEW]: lazyScreen(
    () => import('@/features/products/summary/screens/ProductInfoDetailView'),
  ),
  [ROUTE_PRODUCT_LIST_VIEW]: lazyScreen(() => import('@/features/products/list/screens/ProductTypeList')),
  [ROUTE_CARD_INFO_VIEW]: lazyScreen(() => import('@/features/products/cards/screens/CardInfoView')),
  ...productsRouteMap,
  [ROUTE_LOAN_REPAYMENT_ACTIVITY]: lazyScreen(
    () => import('@/features/products/loans/screens/LoanRepaymentInquiryScreen'),
  ),
  [ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE]: lazyScreen(
    () => import('@/features/products/nickname/screens/NicknameEditScreen'),
  ),
  [ROUTE_DASH_UNCOLLECTED_CHARGES]: lazyScreen(
    () => import('@/features/products/charges/screens/UncollectedChargesScreen'),
  ),
  [ROUTE_WEBVIEW_LOAED]: lazyScreen(() => import('@/features/rewards/webPages/screens/RewardsWebView')),
  [ROUTE_COUNTRY_LIST]: lazyScreen(() => import('@/core/lists/CountryListScreen')),
})

export default function PostLoginNavigator() {
  return (
    <Stack.Navigator UNSTABLE_router={keepHome} screenOptions={stackOptions}>
      {screensOf(routes, Stack.Screen)}
    </Stack.Navigator>
  )
}
