import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native'
import { getRouteForUrl, invitesToInsurance } from './deepLinks'
import { isMoving, tellsOutcome } from './leaving'
import {
  NAVIGATOR_INSURANCE_ONBOARDING,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_DASHBOARD,
  ROUTE_REDIRECT_HANDLER,
} from './routeNames'
import { hasHome, HOME_TAB, isFor } from './router'
import type { CheckedRoute, FreeRoute, Open, ParamsArgument, RouteName } from './screenProps'
import { routeNamed } from './screens'
import { forgetOrders, hasSentOrder, isScreenWaitingForOrder } from './leaveGuard'
import { subscribeToPageChanges, notifyPageChange } from './pageChanges'

export { getRoute, isPostLogin, isUrlInternal } from './deepLinks'

type Container = NavigationContainerRef<Record<string, object | undefined>>

let container: Container | undefined
let stopListening: (() => void) | undefined

/** Sets the navigation container. Until then, navigation calls are ignored. */
export const setTopLevelNavigator = (reference: Container | null) => {
  stopListening?.()
  container = reference ?? undefined
  stopListening = container?.addListener('state', () => {
    if (isAtBottom()) forgetOrders()
    notifyPageChange()
  })
}

/** The navigation state, with the bottom screen first. Undefined until the navigator is ready. */
export const openState = () => (container?.isReady() ? container.getRootState() : undefined)

/** Whether the sign-in is complete and the home is open. A token alone isn't enough. */
export const isSignInComplete = () => hasHome(openState()?.routes ?? [])

/**
 * Whether the top screen shows the outcome of an order. Without an order, the same page shows e.g. that something isn't
 * available. Pages in tabs don't count, because they never close.
 */
export function isOutcomeInFront() {
  const [, ...open] = openState()?.routes ?? []
  return hasSentOrder() && tellsOutcome(open.at(-1)?.key)
}

/**
 * Whether the top screen may be replaced. Until an order has ended and its outcome is read, the customer doesn't know
 * whether they have paid.
 */
export function isPageFree() {
  const open = openState()
  return !open || !(isMoving(open) || isScreenWaitingForOrder() || isOutcomeInFront())
}

/** Calls back once, as soon as `isPageFree`. */
export function oncePageIsFree(callback: () => void) {
  const unsubscribe = subscribeToPageChanges(() => {
    if (!isPageFree()) return
    unsubscribe()
    callback()
  })
  notifyPageChange()
}

type MenuState = { history?: { type: string }[] }

/** Whether only the home is open, or the sign-in without its menu. */
export function isAtBottom() {
  const [bottom, above] = openState()?.routes ?? []
  if (above) return false
  if (!isSignInComplete())
    return !(bottom?.state as MenuState | undefined)?.history?.some(({ type }) => type === 'drawer')
  const tab = bottom?.state?.routes[bottom.state.index ?? 0]
  return !tab || (tab.name === HOME_TAB && !tab.state?.index)
}

/** Closes all screens, and resets the tabs or the sign-in. */
export const closeEverything = () => container?.dispatch({ type: 'CLOSE_EVERYTHING' })

/** Whether the route is in a tab that this customer doesn't have. */
export function lacksTabOf(name: string) {
  const { tab } = routeNamed(name) ?? {}
  const tabs = openState()?.routes[0]?.state?.routeNames
  return Boolean(tab && tabs && !tabs.includes(tab))
}

/** Whether a name from outside is a route that this customer may open now. */
export function canOpen(name?: string | null): name is CheckedRoute {
  const route = routeNamed(name ?? '')
  return Boolean(route && isFor(route, isSignInComplete()))
}

/** `navigation.navigate` for code outside of screens. */
export const navigate: Open = (name, ...[params]) =>
  container?.dispatch(CommonActions.navigate(name, params as object | undefined, { pop: true }))

/**
 * Ends the current journey: closes its steps, and opens the route instead, or goes back to it if it is open below them.
 * Without a route, it returns to the screen that opened the journey.
 */
export function finishJourney(): void
export function finishJourney<Name extends RouteName | CheckedRoute>(name: Name, ...params: ParamsArgument<Name>): void
export function finishJourney(name?: string, params?: object) {
  container?.dispatch({ type: 'FINISH', payload: typeof name === 'string' ? { name, params } : undefined })
}

/** The same for a screen that is open below the journey, so that it needs no parameters. */
export const finishJourneyAt = (name: RouteName) => finishJourney(name as string as CheckedRoute, undefined)

/** Closes all other screens and shows the home or, before sign-in, the sign-in. */
export const backToDashboard = () => navigate(ROUTE_DASHBOARD)

export const canGoBack = () => Boolean(container?.canGoBack())
export const goBackToPreviousRoute = () => container?.dispatch(CommonActions.goBack())

/** Goes back to the first screen of the current journey. */
export const goToTopOfStack = () => container?.dispatch(StackActions.popToTop())

/** Replaces the whole stack with a new sign-in or home. Only `completeSignIn` may do this for the home. */
export const startOver = (name: typeof NAVIGATOR_PRE_LOGIN | typeof ROUTE_DASHBOARD, params?: object) =>
  container?.dispatch({ type: 'START_OVER', payload: { name, params } })

/** Closes all screens and opens the route over the home. Without a route, it resets to the sign-in. */
export function navWithReset(params: object = {}, name: FreeRoute = NAVIGATOR_PRE_LOGIN) {
  // The next customer must not find this one's data.
  if (name === NAVIGATOR_PRE_LOGIN)
    return isSignInComplete() ? navigate(ROUTE_REDIRECT_HANDLER) : startOver(name, params)
  backToDashboard()
  navigate(name, params)
}

export const popToTopThenNavigate: Open = (name, ...params) => {
  goToTopOfStack()
  navigate(name, ...params)
}

export const getCurrentRoute = (reference = container): string => reference?.getCurrentRoute()?.name ?? ''

type StateTree = { index?: number; routes?: (StateTree & { name?: string; routeName?: string; state?: StateTree })[] }

/** The innermost route's name in a tree whose routes carry their own children. */
export function getActiveRouteName(state: StateTree | null | undefined): string | null {
  const route = state?.routes?.[state.index ?? 0]
  if (!route) return null
  return route.routes ? getActiveRouteName(route) : (route.routeName ?? null)
}

/** The screen below the focused one in its own stack, or the focused one if it is the first. */
export function getPreviousRouteFromState({ state }: { state?: StateTree }): StateTree | undefined {
  const { index = -1, routes } = state ?? {}
  if (index < 0 || !routes) return undefined
  const focused = routes[index]
  if (focused?.state?.routes) return getPreviousRouteFromState(focused)
  return routes[index - 1] ?? focused
}

/** Opens the page that a link names by its host, if this customer may open it. */
export function openUrl(link: string) {
  const { stack, ...params } = getRouteForUrl(link) ?? {}
  if (!canOpen(stack)) return
  if (invitesToInsurance(link)) navigate(NAVIGATOR_INSURANCE_ONBOARDING, {})
  else navigate(stack, params)
}
