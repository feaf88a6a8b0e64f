import { createStackNavigator } from '@react-navigation/stack'
import { lazyScreen, routeTable, screensOf } from '@/core/navigation/screens'

const Stack = createStackNavigator()
const routes = routeTable({ Kit: lazyScreen(() => import('./dev/KitPage')) })

export const RootStackNavigator = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false, gestureEnabled: false, cardStyle: { backgroundColor: '#FFFFFF' } }}
  >
    {screensOf(routes, Stack.Screen)}
  </Stack.Navigator>
)
