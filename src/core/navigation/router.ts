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
 * All screens of the app lie on one stack, so that any of them opens any other and Back leads to the opener. At its
 * bottom is the sign-in or, once the customer has been let in, the tabs. A journey is the stretch of its own screens.
 */

type State = StackNavigationState<ParamListBase>
/** `isResult`: a journey has ended on this screen, and what lies beneath is none of its steps. */
type Entry = State['routes'][number] & { isResult?: boolean }
type Opened = { name: string; params?: object }

export const HOME_TAB = 'Dashboard'

let count = 0
const entryFor = ({ name, params = {} }: Opened): Entry => ({ key: `${name}#${++count}`, name, params })

/** Handlers, which are made anew whenever a screen is drawn, don't count. */
function isSame(params: object | undefined, others: object | undefined) {
  try {
    return JSON.stringify(params ?? {}) === JSON.stringify(others ?? {})
  } catch {
    return params === others
  }
}

/**
 * An open screen that is opened again. With other parameters it is about something else, another card say: it starts
 * anew, and nothing that was typed for the former is left.
 */
const reopened = <One extends { key: string; params?: object }>(one: One, params: object): One =>
  isSame(one.params, params) ? { ...one, params } : { ...one, key: `${one.key}+`, params, state: undefined }

const journeyOf = ({ name }: Entry) => routeNamed(name)?.journey

export const isLetInto = (routes: readonly { name: string }[]) => routes[0]?.name === ROUTE_DASHBOARD

/** Whether the route is for somebody who has, or has not, been let in. */
export const isFor = ({ access }: DeclaredRoute, isLetIn: boolean) =>
  access === 'withSession' ? isLetIn || isLoggedIn() : access === 'always' || isLetIn === (access === 'signedIn')

/** The tabs alone, each at its first page, with this one in front. */
function showTab(tabs: Entry, tab: string, params?: object): Entry[] {
  const routes = tabs.state?.routes.map(({ state, ...one }) => ({
    ...one,
    state: state && { ...state, index: 0, routes: state.routes.slice(0, 1) },
  }))
  return [{ ...tabs, state: routes && { ...tabs.state, routes }, params: { screen: tab, params } } as Entry]
}

/** The stack with a route opened; nothing when there is no such route for this customer. */
function open(routes: Entry[], { name, params }: Opened, how: 'NAVIGATE' | 'PUSH' | 'POP_TO'): Entry[] | undefined {
  const route = routeNamed(name)
  const [bottom] = routes
  if (!route || !bottom) return undefined
  const isLetIn = isLetInto(routes)

  if (route.name === ROUTE_REDIRECT_HANDLER) return [entryFor(route)]
  // Whoever has not been let in is at home on the sign-in.
  if (route.name === ROUTE_DASHBOARD) return isLetIn ? showTab(bottom, HOME_TAB) : [bottom]
  if (!isFor(route, isLetIn)) return undefined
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
  // A shared screen further down is a step of something else.
  const isAnothers = how === 'NAVIGATE' && route.shared && (at < routes.length - 1 || entry?.isResult)
  // There is nothing to go back to: it opens in the place of the screen that is done with.
  if (!entry && how === 'POP_TO' && routes.length > 1)
    return [...routes.slice(0, -1), entryFor({ name: route.name, params })]
  if (!entry || isAnothers) return [...routes, entryFor({ name: route.name, params })]
  const back = how === 'POP_TO' ? { ...entry, params: { ...entry.params, ...params } } : entry
  return [...routes.slice(0, at), how === 'NAVIGATE' && params ? reopened(entry, params) : back]
}

/** Where the journey in front begins: at the first of its screens, above its last hub. Never at the very bottom. */
function journeyStart(routes: Entry[]) {
  const own = routes.findLastIndex((one, at) => at === 0 || one.isResult || !routeNamed(one.name)?.shared)
  const { journey, shared } = routeNamed(routes[own]!.name) ?? {}
  if (own > 0 && shared) return own
  const isOwn = (one: Entry) => journeyOf(one) === journey
  const hub = routes.findLastIndex((one, at) => at === 0 || (isOwn(one) && routeNamed(one.name)?.hub))
  if (hub >= own) return own + 1
  const first = routes.findIndex((one, at) => at > hub && isOwn(one))
  // What the hub has asked on the way to it, such as a country, was a step too.
  const asked = routes.slice(hub + 1, first)
  return hub > 0 && asked.every((one) => routeNamed(one.name)?.shared) ? hub + 1 : first
}

/** The first screen of the journey that the last one belongs to; none for a hub. */
export const firstStepOf = (routes: readonly Entry[]): Entry | undefined => routes[journeyStart([...routes])]

function finish(routes: Entry[], result?: Opened) {
  const beneath = routes.slice(0, journeyStart(routes))
  // A hub that is in front itself has no steps but itself.
  if (!result) return beneath.length === routes.length && routes.length > 1 ? routes.slice(0, -1) : beneath
  const next = open(beneath, result, routeNamed(result.name)?.shared ? 'PUSH' : 'NAVIGATE')
  return next?.map((one, at) => (at === beneath.length ? { ...one, isResult: true } : one))
}

/**
 * The home or the sign-in alone. What was in front there begins anew, too: an open sheet would come back with it, and an
 * answer that it waits for lead on from it.
 */
function closeEverything([bottom, ...open]: Entry[]): Entry[] {
  if (!bottom || !isLetInto([bottom])) return [entryFor({ name: NAVIGATOR_PRE_LOGIN })]
  // Until the customer first changes the tab, the stack doesn't know the tabs.
  if (!bottom.state) return [entryFor({ name: bottom.name })]
  const [tabs] = showTab(bottom, HOME_TAB) as [Entry]
  const routes = tabs.state?.routes.map((one, at) =>
    at === bottom.state?.index && (open.length === 0 || one.name !== HOME_TAB) ? entryFor({ name: one.name }) : one,
  )
  const index = routes?.findIndex(({ name }) => name === HOME_TAB)
  return [{ ...tabs, state: routes && { ...tabs.state, routes, index } } as Entry]
}

function routesAfter(routes: Entry[], { type, payload, source }: NavigationAction): Entry[] | undefined {
  const opened = payload as Opened
  switch (type) {
    case 'NAVIGATE':
    case 'PUSH':
    case 'POP_TO':
      return open(routes, opened, type)
    case 'REPLACE': {
      const at = routes.findIndex(({ key }) => key === source)
      return open(routes.slice(0, Math.max(1, at < 0 ? routes.length - 1 : at)), opened, 'NAVIGATE')
    }
    case 'FINISH':
      return finish(routes, opened)
    case 'POP_TO_TOP': {
      const own = routes.findLast((one) => !routeNamed(one.name)?.shared)!
      return routes.slice(0, routes.findIndex((one) => journeyOf(one) === journeyOf(own)) + 1)
    }
    case 'CLOSE_EVERYTHING':
      return closeEverything(routes)
    case 'START_OVER':
      return [entryFor(opened)]
  }
}

const ownActions = new Set([
  ...['NAVIGATE', 'PUSH', 'POP_TO', 'REPLACE', 'FINISH', 'POP_TO_TOP'],
  ...['CLOSE_EVERYTHING', 'START_OVER'],
])

/** What the app's stack does otherwise than any stack. */
export const appRouter = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (ownActions.has(action.type)) {
      const routes = routesAfter(state.routes, action)
      return routes ? { ...state, routes, index: routes.length - 1 } : null
    }
    // A screen that has gone back already takes no other along.
    const isGone = action.source?.includes('#') && !state.routes.some(({ key }) => key === action.source)
    return action.type === 'GO_BACK' && isGone ? state : original.getStateForAction(state, action, options)
  },
})

/** Among the pages of a tab, too, one that is open is gone back to, and starts anew with other parameters. */
export const tabRouter: typeof appRouter = (original) => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options)
    const next = original.getStateForAction(state, { ...action, payload: { ...action.payload, pop: true } }, options)
    const shown = next?.routes.at(-1)
    const before = state.routes.find(({ key }) => key === shown?.key)
    if (!next || !shown?.params || !before || isSame(before.params, shown.params)) return next
    return { ...next, routes: [...next.routes.slice(0, -1), reopened(before, shown.params)] } as typeof next
  },
})
