import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native'
import { isLoggedIn } from '@/core/network/tokens'
import {
  BIOMETRIC_SIGNIN,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_DASHBOARD,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_REDIRECT_HANDLER,
} from './routeNames'
import { type DeclaredRoute, routeNamed } from './screens'

/*
 * All screens are on one stack: any screen can open any other, and Back returns to the opener. The bottom screen is the
 * sign-in or, after it, the tabs. A journey is a run of its own screens on the stack.
 */

type State = StackNavigationState<ParamListBase>
/** `isResult`: a journey has ended with this screen, and the screens below aren't its steps. */
type Entry = State['routes'][number] & { isResult?: boolean }
type Opened = { name: string; params?: object }

export const HOME_TAB = 'Dashboard'

let count = 0
const entryFor = ({ name, params = {} }: Opened): Entry => ({ key: `${name}#${++count}`, name, params })

/** Compares parameters without functions, which differ after each render. */
function isSame(params: object | undefined, others: object | undefined) {
  try {
    return JSON.stringify(params ?? {}) === JSON.stringify(others ?? {})
  } catch {
    return params === others
  }
}

/**
 * The entry of an open screen that is navigated to again. Different parameters, such as another card, give it a new
 * key, so that it is remounted without the old input.
 */
const reopened = <One extends { key: string; params?: object }>(one: One, params: object): One =>
  isSame(one.params, params) ? { ...one, params } : { ...one, key: `${one.key}+`, params, state: undefined }

const journeyOf = ({ name }: Entry) => routeNamed(name)?.journey

export const hasHome = (routes: readonly { name: string }[]) => routes[0]?.name === ROUTE_DASHBOARD

/** Whether the route may be opened now, before or after the sign-in. */
export const isFor = ({ access }: DeclaredRoute, isSignInComplete: boolean) =>
  access === 'withSession'
    ? isSignInComplete || isLoggedIn()
    : access === 'always' || isSignInComplete === (access === 'signedIn')

/** The stack with only the tabs, each reset to its first page, and this tab focused. */
function showTab(tabs: Entry, tab: string, params?: object): Entry[] {
  const routes = tabs.state?.routes.map(({ state, ...one }) => ({
    ...one,
    state: state && { ...state, index: 0, routes: state.routes.slice(0, 1) },
  }))
  return [{ ...tabs, state: routes && { ...tabs.state, routes }, params: { screen: tab, params } } as Entry]
}

/** The stack after opening a route. Undefined if there is no such route for this customer. */
function open(routes: Entry[], { name, params }: Opened, how: 'NAVIGATE' | 'PUSH' | 'POP_TO'): Entry[] | undefined {
  const route = routeNamed(name)
  const [bottom] = routes
  if (!route || !bottom) return undefined
  const isSignInComplete = hasHome(routes)

  if (route.name === ROUTE_REDIRECT_HANDLER) return [entryFor(route)]
  // Before the sign-in is complete, its own screen is the home.
  if (route.name === ROUTE_DASHBOARD) return isSignInComplete ? showTab(bottom, HOME_TAB) : [bottom]
  if (!isFor(route, isSignInComplete)) return undefined
  if (route.name === NAVIGATOR_PRE_LOGIN) {
    const asksForForm = name === ROUTE_LOGIN_SETUP_USERNAME || name === BIOMETRIC_SIGNIN
    return [asksForForm ? entryFor({ name: route.name, params: { screenName: name } }) : bottom]
  }
  if (route.tab) {
    const page = { screen: route.name, params, pop: true, initial: false }
    return showTab(bottom, route.tab, route.name === route.tab ? params : page)
  }

  const at = how === 'PUSH' ? -1 : routes.findLastIndex((one) => one.name === route.name)
  const entry = routes[at]
  // A shared screen further down is a step of another journey.
  const isOfOtherJourney = how === 'NAVIGATE' && route.shared && (at < routes.length - 1 || entry?.isResult)
  // The route isn't open, so it replaces the current screen.
  if (!entry && how === 'POP_TO' && routes.length > 1)
    return [...routes.slice(0, -1), entryFor({ name: route.name, params })]
  if (!entry || isOfOtherJourney) return [...routes, entryFor({ name: route.name, params })]
  const back = how === 'POP_TO' ? { ...entry, params: { ...entry.params, ...params } } : entry
  return [...routes.slice(0, at), how === 'NAVIGATE' && params ? reopened(entry, params) : back]
}

/** The index of the current journey's first screen, above its last hub. Never 0. */
function journeyStart(routes: Entry[]) {
  const own = routes.findLastIndex((one, at) => at === 0 || one.isResult || !routeNamed(one.name)?.shared)
  const { journey, shared } = routeNamed(routes[own]!.name) ?? {}
  if (own > 0 && shared) return own
  const isOwn = (one: Entry) => journeyOf(one) === journey
  const hub = routes.findLastIndex((one, at) => at === 0 || (isOwn(one) && routeNamed(one.name)?.hub))
  if (hub >= own) return own + 1
  const first = routes.findIndex((one, at) => at > hub && isOwn(one))
  // Shared screens between the hub and the journey, such as a choice of country, are its steps, too.
  const between = routes.slice(hub + 1, first)
  return hub > 0 && between.every((one) => routeNamed(one.name)?.shared) ? hub + 1 : first
}

/** The first screen of the journey that the last one belongs to. Undefined for a hub. */
export const firstStepOf = (routes: readonly Entry[]): Entry | undefined => routes[journeyStart([...routes])]

function finish(routes: Entry[], result?: Opened) {
  const below = routes.slice(0, journeyStart(routes))
  // A hub on top has no steps, so it closes itself.
  if (!result) return below.length === routes.length && routes.length > 1 ? routes.slice(0, -1) : below
  const next = open(below, result, routeNamed(result.name)?.shared ? 'PUSH' : 'NAVIGATE')
  return next?.map((one, at) => (at === below.length ? { ...one, isResult: true } : one))
}

/**
 * The stack with only the home or the sign-in. The page that was visible there is remounted, too: otherwise its open
 * sheet would reappear, and its pending request could still navigate.
 */
function closeEverything([bottom, ...open]: Entry[]): Entry[] {
  if (!bottom || !hasHome([bottom])) return [entryFor({ name: NAVIGATOR_PRE_LOGIN })]
  // The stack has no state of the tabs until the customer first changes the tab.
  if (!bottom.state) return [entryFor({ name: bottom.name })]
  const [tabs] = showTab(bottom, HOME_TAB) as [Entry]
  const routes = tabs.state?.routes.map((one, at) =>
    at === bottom.state?.index && (open.length === 0 || one.name !== HOME_TAB) ? entryFor({ name: one.name }) : one,
  )
  const index = routes?.findIndex(({ name }) => name === HOME_TAB)
  return [{ ...tabs, state: routes && { ...tabs.state, routes, index } } as Entry]
}

type Change = (routes: Entry[], opened: Opened, source?: string) => Entry[] | undefined

/** What each action does to the stack. Undefined if it can't be done. All other actions work as usual. */
const changes: Record<string, Change> = {
  NAVIGATE: (routes, opened) => open(routes, opened, 'NAVIGATE'),
  PUSH: (routes, opened) => open(routes, opened, 'PUSH'),
  POP_TO: (routes, opened) => open(routes, opened, 'POP_TO'),
  REPLACE(routes, opened, source) {
    const at = routes.findIndex(({ key }) => key === source)
    return open(routes.slice(0, Math.max(1, at < 0 ? routes.length - 1 : at)), opened, 'NAVIGATE')
  },
  FINISH: finish,
  POP_TO_TOP(routes) {
    const own = routes.findLast((one) => !routeNamed(one.name)?.shared)!
    return routes.slice(0, routes.findIndex((one) => journeyOf(one) === journeyOf(own)) + 1)
  },
  CLOSE_EVERYTHING: closeEverything,
  START_OVER: (_, opened) => [entryFor(opened)],
}

/** Overrides the navigation actions in `changes`. */
export const appRouter = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const change = changes[action.type]
    if (change) {
      const routes = change(state.routes, action.payload as Opened, action.source)
      return routes ? { ...state, routes, index: routes.length - 1 } : null
    }
    // If the screen has already closed, a second GO_BACK must not close the one below.
    const hasClosed = action.source?.includes('#') && !state.routes.some(({ key }) => key === action.source)
    return action.type === 'GO_BACK' && hasClosed ? state : original.getStateForAction(state, action, options)
  },
})

/** The same for pages within a tab: `navigate` goes back to an open page, and remounts it if the parameters differ. */
export const tabRouter: typeof appRouter = (original) => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options)
    const next = original.getStateForAction(state, { ...action, payload: { ...action.payload, pop: true } }, options)
    const shown = next?.routes.at(-1)
    const previous = state.routes.find(({ key }) => key === shown?.key)
    if (!next || !shown?.params || !previous || isSame(previous.params, shown.params)) return next
    return { ...next, routes: [...next.routes.slice(0, -1), reopened(previous, shown.params)] } as typeof next
  },
})
