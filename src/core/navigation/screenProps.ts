import { type NavigationAction, useNavigation as useAnyNavigation } from '@react-navigation/native'
import type * as journeys from '@/core/app/journeys'
import type { TabName } from '@/core/app/tabs'
import type * as names from './routeNames'
import type { ParamsByRoute } from './screens'

export type RouteName = (typeof names)[keyof typeof names] | TabName

type Journeys = typeof journeys
type EntriesOf<Routes> = { [Name in keyof Routes]: [name: Name, params: Routes[Name]] }[keyof Routes]
type Entry = { [Key in keyof Journeys]: EntriesOf<ParamsByRoute<Journeys[Key]['routes']>> }[keyof Journeys]
type DeclaredName = Entry[0]
type Flat = { [One in Entry as One[0]]: One[1] }
// Flat and an interface: as an intersection of the journeys, a thousand routes take the type check minutes.
interface Declared extends Flat {}

declare const checked: unique symbol

/** The name of a route whose parameters were checked elsewhere: by `linkTo`, or where a link from outside was read. */
export type CheckedRoute = string & { [checked]: true }

/** What a route is opened with, as its journey declares it; anything where no journey does. */
type ParamsOf<Name extends RouteName | CheckedRoute> = [Name] extends [DeclaredName] ? Declared[Name] : object

/** The routes that can be opened with these parameters. */
export type RouteFor<Params extends object> = {
  [Name in RouteName]: Params extends ParamsOf<Name> ? Name : never
}[RouteName]

/** The routes that can be opened by their name alone. */
export type FreeRoute = RouteFor<Record<never, never>>

/** A route's parameters as arguments: they may be left out unless the route needs some. */
export type ParamsArgument<Name extends RouteName | CheckedRoute> = [RouteName] extends [Name]
  ? [whichRoute: never] // Any of them: say `FreeRoute` or `RouteFor`, or take a `Target`.
  : CheckedRoute extends Name
    ? [params: object | undefined]
    : [FreeRoute] extends [Name]
      ? []
      : [Name] extends [FreeRoute]
        ? [params?: ParamsOf<Name>]
        : [params: ParamsOf<Name>]

export type Open = <Name extends RouteName | CheckedRoute>(name: Name, ...params: ParamsArgument<Name>) => void

/** A route with its parameters; only `linkTo` makes one. */
export type Link = { route: CheckedRoute; params?: object }

/** Where a press leads, for tables of them: `navigate(target.route, target.params)`. */
export type Target = { route: FreeRoute; params?: undefined } | Link

/** The way from one screen to all others. */
export type Navigation<Params = object> = {
  /** Opens a route. One that is open already is gone back to, and keeps its parameters unless it is given new ones. */
  navigate: Open
  /** Opens a route once more, over what is open. */
  push: Open
  /** Opens a route in this screen's place. */
  replace: Open
  /** Goes back to an open screen and adds to its parameters. */
  popTo: <Name extends RouteName>(name: Name, params?: Partial<ParamsOf<Name>>) => void
  goBack(): void
  canGoBack(): boolean
  isFocused(): boolean
  setParams(params: Partial<Params>): void
  addListener(event: 'focus' | 'blur' | 'beforeRemove', listener: () => void): () => void
  dispatch(action: NavigationAction): void
}

/** For what only opens screens. */
export type Navigate = Pick<Navigation, 'navigate'>

/** What a screen is given: `ScreenProps<typeof ROUTE_COUPON>` when it reads its route's parameters. */
export type ScreenProps<Name extends RouteName = never> = [Name] extends [never]
  ? { navigation: Navigation }
  : { navigation: Navigation<ParamsOf<Name>>; route: { params: ParamsOf<Name> } }

/** The navigation of the screen that a component stands in. */
export const useNavigation = () => useAnyNavigation<Navigation>()
