import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { forgetBackPresses } from '@/core/navigation/backPresses'
import { getCurrentRoute, setTopLevelNavigator } from '@/core/navigation/navigationService'
import { appRouter } from '@/core/navigation/router'
import type { Journey } from '@/core/navigation/screens'
import { useBlockLeaving } from '@/core/navigation/leaveGuard'
import { deviceRoutes, watchRoutes } from './journeys'
import { presentationOf } from './swipeBack'

const Stack = createStackNavigator()
const Empty = () => null
const shownIn = (journey: Journey) => presentationOf({ name: 'Step', journey, access: 'always' })

test.each([
  [false, 'Home'],
  [true, 'Step'],
])('with a pending order: %s, a swipe ends on %s', (isPending, route) => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  expect(shownIn(watchRoutes).options?.gestureEnabled).toBeUndefined()
  expect(shownIn(deviceRoutes).options?.gestureEnabled).toBe(true)

  const container = createNavigationContainerRef()
  const Step = () => {
    useBlockLeaving(isPending)
    return null
  }
  render(
    <NavigationContainer ref={container} initialState={{ routes: [{ name: 'Home' }, { name: 'Step' }] }}>
      <Stack.Navigator UNSTABLE_router={appRouter} screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="Step" component={Step} {...shownIn(deviceRoutes)} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  setTopLevelNavigator(container as never)
  forgetBackPresses()
  act(() => container.dispatch(StackActions.pop()))
  expect(getCurrentRoute()).toBe(route)
})
