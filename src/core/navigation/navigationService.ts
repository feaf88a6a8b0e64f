import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native'
import { isLoggedIn } from '@/core/network/tokens'
import { getRouteForUrl } from './deepLinks'
import {
  NAVIGATOR_POST_LOGIN,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_CASA_ONBOARDING_CAROUSAL,
  ROUTE_SIGNIN_SCREEN,
} from './routeNames'

export { getNestedNavigators, getRoute, isPostLogin, isUrlInternal } from './deepLinks'

export type Params = Record<string, unknown>
type Container = NavigationContainerRef<Record<string, Params | undefined>>

let container: Container | undefined

/** Hands over the navigation container; a request that comes before that is dropped. */
export const setTopLevelNavigator = (reference: Container | null) => {
  container = reference ?? undefined
}

export const navigate = (name: string, params: Params = {}) =>
  container?.dispatch(CommonActions.navigate(name, params, { pop: true }))

const resetTo = (name: string, params?: Params) => {
  const holder = statesAroundFocus().findLast((state) => state.routeNames?.includes(name))
  if (holder)
    container?.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name, params }] }), target: holder.key })
}

/** Replaces the nearest navigator that declares the route, and with it all that it held, by that one route. */
export const navWithReset = (params: Params = {}, name: string = NAVIGATOR_PRE_LOGIN) => resetTo(name, params)
export const resetNavigationStack = () => resetTo(ROUTE_SIGNIN_SCREEN)

export function goToTopOfStack() {
  const stack = statesAroundFocus().findLast((state) => state.type === 'stack')
  // On its first screen already: the action would go on to the stack outside.
  if (stack?.index) container?.dispatch({ ...StackActions.popToTop(), target: stack.key })
}
export const goBackToPreviousRoute = () => container?.dispatch(StackActions.pop(1))

export function popToTopThenNavigate(name: string, params: Params = {}) {
  if (container?.canGoBack()) goToTopOfStack()
  if (name) navigate(name, params)
}

/** Leaves the stack itself: back to its first screen, one more back, then on. */
export function popToTopThenPopAndNavigate(name: string, params: Params = {}) {
  if (container?.canGoBack()) {
    goToTopOfStack()
    goBackToPreviousRoute()
  }
  if (name) navigate(name, params)
}

/** Screens pass the key on as `from`, which nobody reads: there is none. */
export const getRouteKey = (_name: string) => undefined

export const popToPreviousSameRoute = (name: string, go: (name: string, params: Params) => void = navigate) =>
  go(name, { from: getRouteKey(name) })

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

/** Opens the page that a link names by its host, wherever the customer stands. */
export function openUrl(link: string) {
  const { stack, ...params } = getRouteForUrl(link) ?? {}
  const isAccountOpening = stack === ROUTE_CASA_ONBOARDING_CAROUSAL
  // Opening a first account is for people who are not customers yet, the tabs are for those who have signed in.
  if (!stack || isAccountOpening === isLoggedIn()) return
  if (isAccountOpening) navigate(NAVIGATOR_PRE_LOGIN, { screen: stack, params })
  else navigate(NAVIGATOR_POST_LOGIN, { screen: 'Dashboard', params: { screen: stack, params } })
}

type State = { key: string; type?: string; index?: number; routeNames?: string[]; routes: { state?: State }[] }

/** The navigators around the focused screen, outermost first. */
function statesAroundFocus(): State[] {
  const states: State[] = []
  let state = container?.getRootState() as State | undefined
  while (state) {
    states.push(state)
    state = state.routes[state.index ?? 0]?.state
  }
  return states
}
