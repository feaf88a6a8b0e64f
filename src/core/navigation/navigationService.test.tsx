import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import * as service from './navigationService'
import { NAVIGATOR_PRE_LOGIN, ROUTE_SIGNIN_SCREEN } from './routeNames'

const Stack = createStackNavigator()
const Empty = () => null
const stackOf =
  (names: string[], children: Record<string, () => React.ReactNode> = {}) =>
  () => (
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={children[name] ?? Empty} />
      ))}
    </Stack.Navigator>
  )
const Journey = stackOf(['Start', 'Form', 'Review'])
const PreLogin = stackOf(['Welcome', ROUTE_SIGNIN_SCREEN])
const Root = stackOf([NAVIGATOR_PRE_LOGIN, 'Home', 'Journey'], { [NAVIGATOR_PRE_LOGIN]: PreLogin, Journey })

/** Opens the app on the review of a journey: pre-login, home, journey (start, form, review). */
function openReview() {
  let state: unknown
  const read = (next: unknown) => {
    state = next
  }
  render(
    <NavigationContainer ref={service.setTopLevelNavigator as never} onStateChange={read}>
      <Root />
    </NavigationContainer>,
  )
  act(() => service.navigate('Home'))
  act(() => service.navigate('Journey', { screen: 'Start' }))
  act(() => service.navigate('Form'))
  act(() => service.navigate('Review', { amount: 5 }))
  type State = { routes: { name: string; state?: State }[] }
  const paths = ({ routes }: State): string[] =>
    routes.flatMap(({ name, state: inner }) => (inner ? paths(inner).map((path) => `${name}/${path}`) : [name]))
  return () => paths(state as State).filter((path) => !path.startsWith(NAVIGATOR_PRE_LOGIN))
}

const journey = (...names: string[]) => ['Home', ...names.map((name) => `Journey/${name}`)]

test.each<[string, () => void, string[]]>([
  ['returns to a screen that is already open', () => service.navigate('Form'), journey('Start', 'Form')],
  ['goes back one screen', () => service.goBackToPreviousRoute(), journey('Start', 'Form')],
  ['goes to the top of the stack', () => service.goToTopOfStack(), journey('Start')],
  ['goes to the top and on', () => service.popToTopThenNavigate('Review'), journey('Start', 'Review')],
  ['leaves the stack itself', () => service.popToTopThenPopAndNavigate(''), ['Home']],
  ['resets the nearest navigator that knows the route', () => service.navWithReset({}, 'Form'), journey('Form')],
  ['resets the whole app to the screens before sign-in', () => service.navWithReset(), []],
])('%s', (_case, go, expected) => {
  const screens = openReview()
  act(go)
  expect(screens()).toEqual(expected)
})

test('at the top of a stack the way to the top leads nowhere', () => {
  const screens = openReview()
  act(() => service.goToTopOfStack())
  act(() => service.goToTopOfStack())
  expect(screens()).toEqual(journey('Start'))
})

test('finds the screen before the focused one in its own stack', () => {
  const inner = { index: 1, routes: [{ name: 'Start' }, { name: 'Form' }] }
  expect(
    service.getPreviousRouteFromState({ state: { index: 1, routes: [{ name: 'Home' }, { state: inner }] } }),
  ).toEqual({ name: 'Start' })
  expect(service.getPreviousRouteFromState({ state: { index: 0, routes: [{ name: 'Home' }] } })).toEqual({
    name: 'Home',
  })
  expect(service.getPreviousRouteFromState({})).toBeUndefined()
})
