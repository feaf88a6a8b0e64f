/*
 * Mounts a single screen in a test, on a real store whose requests never finish. The test reads
 * what the screen dispatched from `sent` and plays responses with `happens`, which go through the
 * same middleware and reducer. Preparing actions run first and are then wiped from the record, and
 * the routes are declared before anything renders. The tested screen has the route name `Tested`,
 * whatever it is called in the app.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { applyMiddleware, legacy_createStore as createStore, type UnknownAction } from 'redux'
import '@/core/i18n/coreTexts'
import { type RootState, rootReducer } from '@/core/app/rootReducer'
import { Prompts } from '@/core/components/sheets/Prompts'
import { forgetBackPresses } from '@/core/navigation/backPresses'
import { AnswersKept } from '@/core/navigation/answers'
import { InputLock } from '@/core/navigation/inputLock'
import { MountTracker } from '@/core/navigation/leaving'
import { setTopLevelNavigator } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { appRouter } from '@/core/navigation/router'
import { registerJourneys, journey, type Screen, screen } from '@/core/navigation/screens'
import { requestMiddleware } from '@/core/state/requestMiddleware'
import { shareStore } from '@/core/state/store'
import { ThemeProvider } from '@/core/theme/theme'
import { getSelectedTheme } from '@/themes/selectTheme'
import './texts'

const Stack = createStackNavigator()

type Options = {
  params?: Record<string, unknown>
  /** Actions that prepare the store before the screen opens. */
  given?: UnknownAction[]
  /** Further routes that the screen may navigate to; each renders its name. The dashboard is placed below. */
  routes?: string[]
  /** Further routes with their real screens. */
  screens?: Record<string, Screen>
}

const OtherScreen = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>

const declareRoutes = (names: string[]) =>
  registerJourneys(names.map((name) => journey('always', undefined, { [name]: screen() })))

/**
 * Renders a screen with the app's store, texts, theme and navigation. Workflows don't run and no request is sent:
 * `await happens(coupons.success([]))` plays a response. `sent` lists the actions since the screen opened.
 */
export function renderScreen(Tested: Screen, { params = {}, given = [], routes = [], screens = {} }: Options = {}) {
  const sent: UnknownAction[] = []
  const store = createStore(
    rootReducer as (state: RootState | undefined, action: UnknownAction) => RootState,
    applyMiddleware(
      requestMiddleware((_, action) => {
        // The store doesn't receive these.
        if (action.isQuiet) sent.push(action)
        // Never settles, so no response arrives by itself and a screen stays as it is while
        // waiting until the test plays one.
        return new Promise(() => undefined)
      }),
      () => (next) => (action) => {
        // Stands behind the request middleware, so it sees just the actions that are passed on. It
        // records them before the reducer runs, so an action is listed even if the reducer throws.
        sent.push(action as UnknownAction)
        return next(action)
      },
    ),
  )
  given.forEach(store.dispatch)
  // Empties the array in place, because the middleware above and the returned object hold this
  // same array. A new array would leave the test with a list that no longer grows.
  sent.length = 0
  shareStore(store)
  declareRoutes(['Tested', ...routes, ...Object.keys(screens)])
  forgetBackPresses()
  // With the dashboard among `routes`, the history starts as dashboard, then `Tested`, so the
  // screen has something to go back to. Otherwise `Tested` is alone in it.
  const routesBelow = routes.includes(ROUTE_DASHBOARD) ? [{ name: ROUTE_DASHBOARD }] : []
  // The theme is chosen once from the state that `given` has left. A setup action played later
  // doesn't switch it.
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={setTopLevelNavigator as never}
        initialState={{ routes: [...routesBelow, { name: 'Tested', params }] }}
      >
        <ThemeProvider theme={getSelectedTheme(store.getState().app.setup)}>
          <Stack.Navigator
            UNSTABLE_router={appRouter}
            screenOptions={{ headerShown: false, animation: 'none' }}
            screenLayout={({ children, route }) => (
              <MountTracker screen={route.key}>
                <AnswersKept>
                  <InputLock>{children}</InputLock>
                </AnswersKept>
              </MountTracker>
            )}
          >
            <Stack.Screen name="Tested" component={Tested} />
            {routes.map((name) => (
              <Stack.Screen key={name} name={name} component={OtherScreen as Screen} />
            ))}
            {Object.entries(screens).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
          <Prompts />
        </ThemeProvider>
      </NavigationContainer>
    </Provider>,
  )
  // Has to be awaited: the asynchronous `act` lets effects and resolved promises finish before the
  // test goes on. `void` drops the result of `dispatch`, as the callback would otherwise wait for
  // a returned promise, perhaps one that never settles.
  const happens = (action: UnknownAction) => act(async () => void store.dispatch(action))
  return { store, sent, happens }
}
