import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { Provider } from 'react-redux'
import '@/core/i18n/coreTexts'
import { frameRoutes, signInRoutes } from '@/core/app/frameRoutes'
import { buildConfig } from '@/core/config/buildConfig'
import { clearAuth, setToken } from '@/core/network/tokens'
import { restartApp } from '@/core/platform/restart'
import { setInitialUrl } from '@/core/state/appActions'
import { setupReducer } from '@/core/state/appReducer'
import { clearValidatedSession } from '@/core/state/globalActions'
import { dispatch, readState, shareStore } from '@/core/state/store'
import DeepLinkEntitlementGate from './DeepLinkEntitlementGate'
import { DeeplinkConstants } from './deepLinks'
import { MountTracker } from './leaving'
import {
  completeSignIn,
  handleInAppDeepLink,
  handleSlideDeeplink,
  linking,
  navigateWithDeeplink,
  openIncomingLink,
} from './linking'
import { getCurrentRoute, goBackToPreviousRoute, navigate, setTopLevelNavigator, startOver } from './navigationService'
import * as routes from './routeNames'
import { appRouter } from './router'
import { declaredRoutes, registerJourneys, journey, screen as declare } from './screens'

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }))

const Stack = createStackNavigator()
const Page = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
)

registerJourneys([
  signInRoutes,
  frameRoutes,
  journey('beforeSignIn', undefined, { [routes.ROUTE_CASA_ONBOARDING_CAROUSAL]: declare() }),
  journey('signedIn', undefined, {
    Dashboard: declare(),
    payments: declare(),
    [routes.NAVIGATOR_INSURANCE_ONBOARDING]: declare(),
    more: declare({ entry: true, needs: null }),
    [routes.ROUTE_BILLPAYMENTS_LANDING_PAGE]: declare({ entry: true, needs: null }),
    [routes.ROUTE_DEEPLINK_ENT_SCREEN]: declare(),
  }),
])

const withPrefix = (link: string) => buildConfig.DEEPLINK_PREFIX + link
const storedTarget = () => readState().app?.setup.deeplinkInitialObj

const settle = () => [0, 2000, 0, 0].forEach((time) => act(() => jest.advanceTimersByTime(time)))

function openHome() {
  jest.useFakeTimers()
  act(completeSignIn)
  settle()
}

afterEach(() => void jest.useRealTimers())

let customer: string | undefined

function open({ signedIn, restrictedActions = [] }: { signedIn: boolean; restrictedActions?: string[] }) {
  clearAuth()
  if (signedIn) setToken({ headers: { authorization: 'token' } })
  const store = configureStore({
    reducer: {
      app: (state: { setup: ReturnType<typeof setupReducer> } | undefined, action) => ({
        setup: setupReducer(state?.setup, action as never),
      }),
      auth: () => ({ sessionInfo: { selectedItem: { restrictedActions, hashedCif: customer } } }),
    },
  })
  shareStore(store)
  render(
    <Provider store={store}>
      <NavigationContainer ref={setTopLevelNavigator as never}>
        <Stack.Navigator
          UNSTABLE_router={appRouter}
          screenOptions={{ headerShown: false, animation: 'none' }}
          screenLayout={({ children, route }) => <MountTracker screen={route.key}>{children}</MountTracker>}
        >
          {declaredRoutes().map(({ name }) => (
            <Stack.Screen
              key={name}
              name={name}
              component={name === routes.ROUTE_DEEPLINK_ENT_SCREEN ? (DeepLinkEntitlementGate as never) : Page}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  if (signedIn) openHome()
}

test('a link to a service opens it for an entitled customer, and Back returns to the home', () => {
  open({ signedIn: true })
  act(() => navigateWithDeeplink(withPrefix(DeeplinkConstants.BillPayments)))
  expect(getCurrentRoute()).toBe(routes.ROUTE_BILLPAYMENTS_LANDING_PAGE)
  act(() => goBackToPreviousRoute())
  expect(getCurrentRoute()).toBe(routes.ROUTE_DASHBOARD)
})

test('a link to a withheld service shows a message instead', () => {
  open({ signedIn: true, restrictedActions: ['BillPayments_Beneficiary_View'] })
  act(() => navigateWithDeeplink(withPrefix(DeeplinkConstants.BillPayments)))
  expect(getCurrentRoute()).toBe(routes.ROUTE_CMN_MESSAGE)
  expect(screen.getByText(/isn’t available for your account/)).toBeTruthy()
  act(() => goBackToPreviousRoute())
  expect(getCurrentRoute()).toBe(routes.ROUTE_DASHBOARD)
})

test.each(['', '?targetRoute=Postlogin/Nowhere&ent=X'])(
  'a link to an unknown service opens the home: "%s"',
  (query) => {
    jest.useFakeTimers()
    open({ signedIn: true })
    act(() => navigateWithDeeplink(withPrefix(`Postlogin/${routes.ROUTE_DEEPLINK_ENT_SCREEN}${query}`)))
    act(() => jest.advanceTimersByTime(500))
    expect(getCurrentRoute()).toBe(routes.ROUTE_DASHBOARD)
  },
)

test('a link for customers is stored until the sign-in', () => {
  open({ signedIn: false })
  act(() => handleInAppDeepLink({ navigation: { url: withPrefix('Postlogin/Dashboard/more') } }))
  expect(getCurrentRoute()).toBe(routes.NAVIGATOR_PRE_LOGIN)
  expect(storedTarget()).toMatchObject({ journey: routes.NAVIGATOR_POST_LOGIN, screen: 'more' })

  act(() => handleSlideDeeplink({ url: DeeplinkConstants.SendMoney, navigation: { navigate } }))
  expect(screen.getByText(new RegExp(routes.ROUTE_LOGIN_SETUP_USERNAME))).toBeTruthy()
  expect(storedTarget()).toMatchObject({ screen: routes.ROUTE_DEEPLINK_ENT_SCREEN })
  act(() => handleSlideDeeplink({ url: 'Prelogin/Casa_Onboarding_Carousal', navigation: { navigate } }))
  expect(getCurrentRoute()).toBe(routes.ROUTE_CASA_ONBOARDING_CAROUSAL)
})

test('a link waits until the sign-in is complete, not only for a token, and opens over the home', () => {
  open({ signedIn: false })
  setToken({ headers: { authorization: 'temporary' } })
  act(() => navigateWithDeeplink(withPrefix(`Postlogin/${routes.ROUTE_BILLPAYMENTS_LANDING_PAGE}`)))
  expect(getCurrentRoute()).toBe(routes.NAVIGATOR_PRE_LOGIN)
  openHome()
  expect(getCurrentRoute()).toBe(routes.ROUTE_BILLPAYMENTS_LANDING_PAGE)
  expect(storedTarget()).toBeFalsy()
  act(() => goBackToPreviousRoute())
  expect(getCurrentRoute()).toBe(routes.ROUTE_DASHBOARD)
})

test.each([
  ['velmora://Dashboard?type=InsuranceOnboarding', routes.NAVIGATOR_INSURANCE_ONBOARDING],
  ['velmora://payments?type=BILL', routes.ROUTE_DASHBOARD],
])('%s, tapped before the sign-in, opens %s after it, and is deleted', (link, route) => {
  open({ signedIn: false })
  act(() => openIncomingLink(link))
  setToken({ headers: { authorization: 'token' } })
  openHome()
  expect(getCurrentRoute()).toBe(route)
  expect(readState().app?.setup.deeplinkInitialUrl).toBe('')
})

test('a link that can’t open after the sign-in doesn’t replace the stored one', () => {
  open({ signedIn: false })
  for (const link of [withPrefix('Postlogin/Dashboard/more'), 'velmora://payments', 'velmora://elsewhere'])
    act(() => openIncomingLink(link))
  setToken({ headers: { authorization: 'token' } })
  openHome()
  expect(getCurrentRoute()).toBe('more')
})

test.each([
  ['sara', 'sara', 'more'],
  ['sara', 'omar', routes.ROUTE_DASHBOARD],
  [undefined, undefined, routes.ROUTE_DASHBOARD],
])('a message that is pending when the session of %s ends, after the sign-in of %s: %s', (owner, next, route) => {
  customer = owner
  open({ signedIn: true })
  act(() => void dispatch(clearValidatedSession()))
  act(() => openIncomingLink(withPrefix('Postlogin/Dashboard/more')))
  clearAuth()
  act(() => startOver(routes.NAVIGATOR_PRE_LOGIN))
  settle()
  customer = next
  setToken({ headers: { authorization: 'token' } })
  openHome()
  expect(getCurrentRoute()).toBe(route)
})

test('a message that is tapped before new terms are accepted doesn’t open for another customer', () => {
  customer = 'huda'
  open({ signedIn: false })
  setToken({ headers: { authorization: 'token' } })
  act(() => openIncomingLink(withPrefix('Postlogin/Dashboard/more')))
  clearAuth()
  customer = 'tariq'
  setToken({ headers: { authorization: 'token' } })
  openHome()
  expect(getCurrentRoute()).toBe(routes.ROUTE_DASHBOARD)
  customer = undefined
})

test('the link that launched the app is not opened again when the app restarts itself', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('velmora://Dashboard?type=InsuranceOnboarding')
  open({ signedIn: false })
  const isOpened = async () => {
    dispatch(setInitialUrl(''))
    await linking.getInitialURL?.()
    return readState().app?.setup.deeplinkInitialUrl !== ''
  }
  expect(await isOpened()).toBe(true)
  await restartApp()
  expect(await isOpened()).toBe(false)
  expect(await isOpened()).toBe(true)
})

test.each([
  [true, 'velmora://payments?type=1', 'payments'],
  [true, 'velmora://casa_onboarding_carousal', routes.ROUTE_DASHBOARD],
  [false, 'velmora://payments', routes.NAVIGATOR_PRE_LOGIN],
  [false, 'velmora://casa_onboarding_carousal', routes.ROUTE_CASA_ONBOARDING_CAROUSAL],
  [true, withPrefix(DeeplinkConstants.BillPayments), routes.ROUTE_BILLPAYMENTS_LANDING_PAGE],
  [true, withPrefix('Postlogin/payments'), routes.ROUTE_DASHBOARD],
])('signed in: %s, another app opens %s: %s is shown', (signedIn, url, expected) => {
  jest.useFakeTimers()
  const listen = jest.spyOn(Linking, 'addEventListener').mockReturnValue({ remove: jest.fn() } as never)
  linking.subscribe?.(jest.fn())
  const receive = listen.mock.lastCall?.[1]
  open({ signedIn })
  act(() => receive?.({ url } as never))
  settle()
  expect(getCurrentRoute()).toBe(expected)
})
