import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native'
import { getRouteForUrl, invitesToInsurance } from './deepLinks'
import { isMoving, tellsOutcome } from './leaving'
import {
  NAVIGATOR_INSURANCE_ONBOARDING,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_DASHBOARD,
  ROUTE_REDIRECT_HANDLER,
} from './routeNames'
import { HOME_TAB, isFor, isLetInto } from './router'
import type { CheckedRoute, FreeRoute, Open, ParamsArgument, RouteName } from './screenProps'
import { routeNamed } from './screens'
import { forgetOrders, hasSentOrder, isOrderAwaited } from './staying'
import { followBy, lookAgain } from './waitingLink'

export { getRoute, isPostLogin, isUrlInternal } from './deepLinks'

type Container = NavigationContainerRef<Record<string, object | undefined>>

let container: Container | undefined
let stopListening: (() => void) | undefined

/** Hands over the navigation container; a request that comes before that is dropped. */
export const setTopLevelNavigator = (reference: Container | null) => {
  stopListening?.()
  container = reference ?? undefined
  stopListening = container?.addListener('state', () => {
    if (isAtBottom()) forgetOrders()
    lookAgain()
  })
}

/** What is open, the bottom first; nothing while there are no screens yet. */
export const openState = () => (container?.isReady() ? container.getRootState() : undefined)

/** Whether the customer is past all that stands between a sign-in and the home. Holding a token is not enough. */
export const isLetIn = () => isLetInto(openState()?.routes ?? [])

/**
 * Whether the page in front tells how an order went. The same page also tells what isn't available, without any order. On
 * a tab it stays open for good.
 */
export function isOutcomeInFront() {
  const [, ...open] = openState()?.routes ?? []
  return hasSentOrder() && tellsOutcome(open.at(-1)?.key)
}

/**
 * Whether something may take the place of the page in front. Nobody but its outcome tells whether the money has gone: an
 * order has to be answered first, and the answer read.
 */
export function isPageFree() {
  const open = openState()
  return !open || !(isMoving(open) || isOrderAwaited() || isOutcomeInFront())
}

/** Does it as soon as that is so. */
export function oncePageIsFree(act: () => void) {
  const stop = followBy(() => {
    if (!isPageFree()) return
    stop()
    act()
  })
  lookAgain()
}

type MenuState = { history?: { type: string }[] }

/** Whether nothing is open but the home, or the sign-in without its menu. */
export function isAtBottom() {
  const [bottom, above] = openState()?.routes ?? []
  if (above) return false
  if (!isLetIn()) return !(bottom?.state as MenuState | undefined)?.history?.some(({ type }) => type === 'drawer')
  const tab = bottom?.state?.routes[bottom.state.index ?? 0]
  return !tab || (tab.name === HOME_TAB && !tab.state?.index)
}

/** Closes all that is open, with nothing left of it on the tabs or the sign-in. */
export const closeEverything = () => container?.dispatch({ type: 'CLOSE_EVERYTHING' })

/** Whether the route stands in a tab that this customer doesn't have. */
export function lacksTabOf(name: string) {
  const { tab } = routeNamed(name) ?? {}
  const tabs = openState()?.routes[0]?.state?.routeNames
  return Boolean(tab && tabs && !tabs.includes(tab))
}

/** Whether a name from outside is that of a route which this customer may open now. */
export function canOpen(name?: string | null): name is CheckedRoute {
  const route = routeNamed(name ?? '')
  return Boolean(route && isFor(route, isLetIn()))
}

/** A screen's `navigation.navigate`, for code that is no screen. */
export const navigate: Open = (name, ...[params]) =>
  container?.dispatch(CommonActions.navigate(name, params as object | undefined, { pop: true }))

/**
 * Ends the journey in front: its steps are closed, and the route opens in their place, or is gone back to when it is
 * open beneath them. Without a route the customer is back where the journey was opened.
 */
export function finishJourney(): void
export function finishJourney<Name extends RouteName | CheckedRoute>(name: Name, ...params: ParamsArgument<Name>): void
export function finishJourney(name?: string, params?: object) {
  container?.dispatch({ type: 'FINISH', payload: typeof name === 'string' ? { name, params } : undefined })
}

/** The same for a screen that is open beneath the journey, and so needs nothing. */
export const finishJourneyAt = (name: RouteName) => finishJourney(name as string as CheckedRoute, undefined)

/** Closes whatever is open and shows the home; before sign-in, the sign-in. */
export const backToDashboard = () => navigate(ROUTE_DASHBOARD)

export const canGoBack = () => Boolean(container?.canGoBack())
export const goBackToPreviousRoute = () => container?.dispatch(CommonActions.goBack())

/** Back to the first screen of the journey in front. */
export const goToTopOfStack = () => container?.dispatch(StackActions.popToTop())

/** Puts the sign-in or the home at the bottom, new and alone. Only `letIn` may do so for the home. */
export const startOver = (name: typeof NAVIGATOR_PRE_LOGIN | typeof ROUTE_DASHBOARD, params?: object) =>
  container?.dispatch({ type: 'START_OVER', payload: { name, params } })

/** Closes everything and opens the route over the home; without one, the screens before sign-in start anew. */
export function navWithReset(params: object = {}, name: FreeRoute = NAVIGATOR_PRE_LOGIN) {
  // The next customer must not find this one's data.
  if (name === NAVIGATOR_PRE_LOGIN) return isLetIn() ? navigate(ROUTE_REDIRECT_HANDLER) : startOver(name, params)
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

/** The screen just before the focused one in its own stack; the focused one when it is the first. */
export function getPreviousRouteFromState({ state }: { state?: StateTree }): StateTree | undefined {
  const { index = -1, routes } = state ?? {}
  if (index < 0 || !routes) return undefined
  const focused = routes[index]
  if (focused?.state?.routes) return getPreviousRouteFromState(focused)
  return routes[index - 1] ?? focused
}

/** Opens the page that a link names by its host, when it is one for this customer. */
export function openUrl(link: string) {
  const { stack, ...params } = getRouteForUrl(link) ?? {}
  if (!canOpen(stack)) return
  if (invitesToInsurance(link)) navigate(NAVIGATOR_INSURANCE_ONBOARDING, {})
  else navigate(stack, params)
}
