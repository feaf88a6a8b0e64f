import { createStackNavigator } from '@react-navigation/stack'
import { ROUTE_COUNTRY_LIST } from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, screensOf } from '@/core/navigation/screens'

const Stack = createStackNavigator()

/** Every journey of customers who have signed in. */
const routes = routeTable({
  [ROUTE_COUNTRY_LIST]: lazyScreen(() => import('@/core/lists/CountryListScreen')),
})

export default function PostLoginNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, gestureEnabled: false, cardStyle: { backgroundColor: '#FFFFFF' } }}
    >
      {screensOf(routes, Stack.Screen)}
    </Stack.Navigator>
  )
}
