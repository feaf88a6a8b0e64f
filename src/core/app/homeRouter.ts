import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
  TabNavigationState,
} from '@react-navigation/native'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { BottomNavs } from '@/features/dashboard/tabs/bottomNavs'

type State = StackNavigationState<ParamListBase>
type StackRoute = State['routes'][number]

/** Journeys and links name the tabs by either of these. */
const isHome = ({ name }: { name: string }) => name === ROUTE_DASHBOARD || name === BottomNavs.Main

/** The tabs with the home in front. A journey that was open in the front tab is over. */
function showHome(tabs: StackRoute): StackRoute {
  const state = tabs.state as TabNavigationState<ParamListBase> | undefined
  const home = state?.routes[0]
  if (!home) return tabs
  const routes = state.routes.map((tab, at) =>
    at === state.index ? { ...tab, state: undefined, params: undefined } : tab,
  )
  return { ...tabs, state: { ...state, index: 0, history: [{ type: 'route', key: home.key }], routes } }
}

/**
 * Keeps the tabs at the bottom of the stack of journeys, and only once: whatever opens the home goes back to them, and
 * whoever came straight into a journey, by a link say, finds them behind it.
 */
export const keepHome = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getRehydratedState(state, options) {
    if (state.stale === false) return state
    const lastHome = state.routes.findLastIndex(isHome)
    const home = { ...state.routes[lastHome], name: ROUTE_DASHBOARD }
    return original.getRehydratedState({ ...state, routes: [home, ...state.routes.slice(lastHome + 1)] }, options)
  },
  getStateForAction(state, action, options) {
    const { name, params } = (action.payload ?? {}) as { name?: string; params?: { screen?: string } }
    const [home] = state.routes
    const opens = ['NAVIGATE', 'PUSH', 'POP_TO', 'REPLACE'].includes(action.type) && name && isHome({ name })
    if (!opens || !home) return original.getStateForAction(state, action, options)
    return { ...state, index: 0, routes: [params?.screen ? { ...home, params } : showHome(home)] }
  },
})
