import { createStackNavigator } from '@react-navigation/stack'
import { buildConfig } from '@/core/config/buildConfig'
import {
  APP_UPDATE_SCREEN,
  ROUTE_CMN_MESSAGE,
  ROUTE_COUNTRY_LIST,
  ROUTE_SEARCH_LIST,
} from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, screensOf } from '@/core/navigation/screens'
import { Env } from '@/core/state/appActions'

const Stack = createStackNavigator()

/** The two halves of the app, before and after sign-in, and the few screens that both open. */
const routes = routeTable({
  ...(buildConfig.ENV_NAME === Env.DEV && { Kit: lazyScreen(() => import('./dev/KitPage')) }),
  [ROUTE_CMN_MESSAGE]: lazyScreen(() => import('@/core/components/messages/CommonMessageScreen')),
  [ROUTE_COUNTRY_LIST]: lazyScreen(() => import('@/core/lists/CountryListScreen')),
  [ROUTE_SEARCH_LIST]: lazyScreen(() => import('@/core/lists/SearchListScreen')),
  [APP_UPDATE_SCREEN]: lazyScreen(() => import('@/core/gates/AppUpdateScreen')),
})

export const RootStackNavigator = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false, gestureEnabled: false, cardStyle: { backgroundColor: '#FFFFFF' } }}
  >
    {screensOf(routes, Stack.Screen)}
  </Stack.Navigator>
)
