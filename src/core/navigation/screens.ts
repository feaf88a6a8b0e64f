import type { ComponentType } from 'react'
import type { ActionKey } from '@/core/session/actionKeys'
import type { CheckedRoute, Link, Navigation, ParamsArgument, RouteName } from './screenProps'

// biome-ignore lint/suspicious/noExplicitAny: a screen's props are checked in its `stack`
// oxlint-disable-next-line typescript/no-explicit-any
export type Screen = ComponentType<any>

/**
 * Who may open a journey: signed-in customers, people who haven't signed in, or both. `withSession` also allows
 * customers whose sign-in isn't complete.
 */
type Access = 'signedIn' | 'withSession' | 'beforeSignIn' | 'always'

type Needs = ActionKey | readonly ActionKey[] | null

type ScreenOptions = {
  /**
   * Links from outside may open the screen, because a journey starts here. It gets only the listed parameters:
   * `entry: ['uuid']`.
   */
  entry?: true | string[]
  /**
   * The entitlements that the app checks before it offers the screen. If the bank withholds one of them, the screen
   * isn't shown, however it was opened. `null` means that everybody may see it.
   */
  needs?: Needs
  /** A list or an overview where journeys start. It stays open when one of them ends. */
  hub?: boolean
  /** Any journey can open it as one of its steps, and it closes with that journey. */
  shared?: boolean
  /** Shows the screen within this tab, with the tab bar. The first one declared is the tab's first page. */
  tab?: RouteName
  fromBelow?: boolean
  /** Overrides the journey's `access`. */
  access?: Access
}

/** `params` is never set. It only carries the type. */
type Declaration<Params = object> = ScreenOptions & { params?: Params }

/** An empty object type would accept any parameters. */
type NoParams = { none?: never }

/** The parameters that a link can set: those that accept any string. The screen must not require parameters. */
type Entry<Params> =
  Record<never, never> extends Params
    ? true | { [Key in keyof Params]-?: string extends Params[Key] ? Key : never }[keyof Params][]
    : never

/** Declares a screen and its parameters. */
export const screen = <Params extends object = NoParams>(
  options: ScreenOptions & ({ entry?: undefined } | { entry: Entry<Params>; needs: Needs }) = {},
): Declaration<NoInfer<Params>> => options

/** A route name instead of a screen declares an alias: `[NAVIGATOR_COUPONS]: ROUTE_COUPONS`. */
type Table = Record<string, Declaration | RouteName>

export type Journey<Routes extends Table = Table> = { access: Access; routes: Routes; load?: () => Promise<unknown> }

/** Declares a journey's routes. `load` imports its stack when the first of them is opened. */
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

/** Registers journeys for the navigators. */
export function registerJourneys(journeys: Journey[]) {
  const aliases: [string, string][] = []
  for (const journey of journeys) {
    for (const [name, route] of Object.entries(journey.routes ?? {})) {
      if (typeof route === 'string') aliases.push([name, route])
      else declared.set(name, { access: journey.access, ...route, name, journey })
    }
  }
  for (const route of declared.values()) if (route.tab && !declared.has(route.tab)) declared.set(route.tab, route)
  for (const [name, target] of aliases) if (declared.has(target)) declared.set(name, declared.get(target)!)
}

/** The route for a name or an alias. */
export const routeNamed = (name: string) => declared.get(name)

export const declaredRoutes = () => [...new Set(declared.values())]

/** Checks a route name from a link or the content system. `npm run routes` checks those in the code. */
export const isKnownRoute = (name?: string): name is CheckedRoute => declared.has(name ?? '')

/** A route with its parameters, to be opened later. They are type-checked as in `navigate`. */
export const linkTo = <Name extends RouteName>(route: Name, ...[params]: ParamsArgument<Name>) =>
  ({ route: route as string, params }) as Link
