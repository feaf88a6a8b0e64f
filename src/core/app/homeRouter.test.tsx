import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { backToDashboard } from '@/core/navigation/backToDashboard'
import {
  getCurrentRoute,
  goBackToPreviousRoute,
  navigate,
  navWithReset,
  setTopLevelNavigator,
} from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { keepHome } from './homeRouter'

const Stack = createStackNavigator()
const Tabs = createBottomTabNavigator()
/** A press on its name leaves the journey. */
const Page = ({ route, navigation }: { route: { name: string }; navigation: object }) => (
  <Text onPress={() => backToDashboard({ navigation: navigation as Navigation })}>{route.name}</Text>
)
const Home = () => <Text>home</Text>
const Payments = () => (
  <Stack.Navigator>
    <Stack.Screen name="bills" component={Page} />
    <Stack.Screen name="paid" component={Page} />
  </Stack.Navigator>
)
const Bar = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Dashboard" component={Home} />
    <Tabs.Screen name="payments" component={Payments} />
  </Tabs.Navigator>
)

function open(initial?: { screen: string }) {
  const SignedIn = () => (
    <Stack.Navigator UNSTABLE_router={keepHome} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ROUTE_DASHBOARD} component={Bar} />
      <Stack.Screen name="Dashboard" component={Bar} />
      <Stack.Screen name="journey" component={Page} />
    </Stack.Navigator>
  )
  render(
    <NavigationContainer ref={setTopLevelNavigator as never}>
      <Stack.Navigator>
        <Stack.Screen name="signedIn" component={SignedIn} initialParams={initial} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
}
const go = (move: () => unknown) => {
  act(() => void move())
  return getCurrentRoute()
}

test.each([ROUTE_DASHBOARD, 'Dashboard'])('%s leads from a journey back to the home that was there', (name) => {
  open()
  go(() => navigate('journey'))
  expect(go(() => navigate(name))).toBe('Dashboard')
  expect(screen.getAllByText('home', { includeHiddenElements: true })).toHaveLength(1)
})

test('a link opens a tab by way of the home, from wherever the customer stands', () => {
  open()
  go(() => navigate('journey'))
  expect(go(() => navigate('signedIn', { screen: 'Dashboard', params: { screen: 'payments' } }))).toBe('bills')
})

test('a journey in a tab is over when it leads home: the tab starts at its first screen again', () => {
  open()
  go(() => navigate('payments', { screen: 'paid', initial: false }))
  expect(go(() => navigate(ROUTE_DASHBOARD))).toBe('Dashboard')
  expect(go(() => navigate('payments'))).toBe('bills')
})

test('whoever came straight into a journey finds the home behind it', () => {
  open({ screen: 'journey' })
  expect(getCurrentRoute()).toBe('journey')
  expect(go(goBackToPreviousRoute)).toBe('Dashboard')
  go(() => navigate('journey'))
  expect(go(() => fireEvent.press(screen.getByText('journey')))).toBe('Dashboard')
  go(() => navigate('journey'))
  expect(go(() => navWithReset({}, 'Dashboard'))).toBe('Dashboard')
  expect(screen.getAllByText('home')).toHaveLength(1)
})
