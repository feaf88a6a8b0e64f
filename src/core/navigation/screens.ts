import type { ComponentType } from 'react'
import type { ActionKey } from '@/core/session/actionKeys'
import type { CheckedRoute, Link, Navigation, ParamsArgument, RouteName } from './screenProps'

// biome-ignore lint/suspicious/noExplicitAny: what a screen takes is checked where its stack names it
// oxlint-disable-next-line typescript/no-explicit-any
export type Screen = ComponentType<any>

/**
 * Who may open a journey: customers who have been let in, people who have not, or both. `withSession` is for customers in
 * the middle of a sign-in too.
 */
type Access = 'signedIn' | 'withSession' | 'beforeSignIn' | 'always'

type Needs = ActionKey | readonly ActionKey[] | null

type ScreenOptions = {
  /**
   * A journey begins here, so links from outside may open it. Of their parameters it gets those that are named:
   * `entry: ['uuid']`. Without this nothing from outside opens the screen.
   */
  entry?: true | string[]
  /**
   * The keys that the app's own ways to it ask for. Where the bank withholds one of them from the customer, the screen
   * isn't shown, whoever opens it. `null` says that it is there for everybody.
   */
  needs?: Needs
  /** A list or an overview that errands start from: it stays open when one of them is finished. */
  hub?: boolean
  /** Any journey opens it as a step of its own, and it ends with that journey. */
  shared?: boolean
  /** It stands in this tab, above the tab bar, and not over the tabs. The first one is what the tab opens on. */
  tab?: RouteName
  fromBelow?: boolean
  /** Who may open it, where that isn't as for the rest of its journey. */
  access?: Access
}

/** `params` is never there: it only carries the type. */
type Declaration<Params = object> = ScreenOptions & { params?: Params }

/** An empty type would take any parameters. */
type NoParams = { none?: never }

/** What a link can set: parameters that take any text, of a screen that needs none. */
type Entry<Params> =
  Record<never, never> extends Params
    ? true | { [Key in keyof Params]-?: string extends Params[Key] ? Key : never }[keyof Params][]
    : never

/** Declares a screen and what it is opened with. */
export const screen = <Params extends object = NoParams>(
  options: ScreenOptions & ({ entry?: undefined } | { entry: Entry<Params>; needs: Needs }) = {},
): Declaration<NoInfer<Params>> => options

/** A route's name in place of a screen makes another name for it: `[NAVIGATOR_COUPONS]: ROUTE_COUPONS`. */
type Table = Record<string, Declaration | RouteName>

export type Journey<Routes extends Table = Table> = { access: Access; routes: Routes; load?: () => Promise<unknown> }

/** Declares a journey's routes. `load` imports its stack, when the first of them is opened. */
export const journey = <const Routes extends Table>(
  access: Access,
  load: Journey['load'],
  routes: Routes,
): Journey<Routes> => ({ access, load, routes })

/** The parameters of each route of a table. */
export type ParamsByRoute<Routes> = {
  [Name in keyof Routes]: Routes[Name] extends keyof Routes ? ParamsIn<Routes[Routes[Name]]> : ParamsIn<Routes[Name]>
}
type ParamsIn<Declared> = Declared extends { params?: infer Params extends object } ? Params : object

type ScreensFor<Routes> = {
  [Name in keyof Routes as Routes[Name] extends string ? never : Name]: ComponentType<{
    navigation: Navigation
    route: { params: ParamsIn<Routes[Name]> }
  }>
}

/** The screen of each of a journey's routes: the default export of its stack. */
export const stack = <Routes extends Table>(_of: Journey<Routes>, screens: NoInfer<ScreensFor<Routes>>) =>
  screens as Record<string, Screen>

export type DeclaredRoute = ScreenOptions & { name: string; journey: Journey; access: Access }

const declared = new Map<string, DeclaredRoute>()

/** Makes journeys known to the navigators. */
export function joinJourneys(journeys: Journey[]) {
  const otherNames: [string, string][] = []
  for (const journey of journeys) {
    for (const [name, route] of Object.entries(journey.routes ?? {})) {
      if (typeof route === 'string') otherNames.push([name, route])
      else declared.set(name, { access: journey.access, ...route, name, journey })
    }
  }
  for (const route of declared.values()) if (route.tab && !declared.has(route.tab)) declared.set(route.tab, route)
  for (const [name, meant] of otherNames) if (declared.has(meant)) declared.set(name, declared.get(meant)!)
}

/** The route that a name opens. */
export const routeNamed = (name: string) => declared.get(name)

export const declaredRoutes = () => [...new Set(declared.values())]

/** For a name from outside, in a link or the editors' content. The code's own are checked by `npm run routes`. */
export const isKnownRoute = (name?: string): name is CheckedRoute => declared.has(name ?? '')

/** A route with its parameters, checked as `navigate` checks them, to be opened later. */
export const linkTo = <Name extends RouteName>(route: Name, ...[params]: ParamsArgument<Name>) =>
  ({ route: route as string, params }) as Link
