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
// Flat and an interface: with an intersection of the journeys, the type check of a thousand routes takes minutes.
interface Declared extends Flat {}

declare const checked: unique symbol

/** The name of a route whose parameters were checked elsewhere: by `linkTo`, or when a link from outside was parsed. */
export type CheckedRoute = string & { [checked]: true }

/** The parameters of a route as its journey declares them. Any object if no journey does. */
type ParamsOf<Name extends RouteName | CheckedRoute> = [Name] extends [DeclaredName] ? Declared[Name] : object

/** The routes that can be opened with these parameters. */
export type RouteFor<Params extends object> = {
  [Name in RouteName]: Params extends ParamsOf<Name> ? Name : never
}[RouteName]

/** The routes that can be opened without parameters. */
export type FreeRoute = RouteFor<Record<never, never>>

/** A route's parameters as arguments, optional unless the route requires some. */
export type ParamsArgument<Name extends RouteName | CheckedRoute> = [RouteName] extends [Name]
  ? [whichRoute: never] // The type allows any route: use `FreeRoute`, `RouteFor` or a `Target` instead.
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

/** The target of a press, for tables: `navigate(target.route, target.params)`. */
export type Target = { route: FreeRoute; params?: undefined } | Link

/** The `navigation` of a screen. */
export type Navigation<Params = object> = {
  /** Opens a route, or goes back to it if it is open. It then keeps its parameters unless it gets new ones. */
  navigate: Open
  /** Opens a route on top, even if it is open already. */
  push: Open
  /** Replaces this screen with a route. */
  replace: Open
  /** Goes back to an open screen and merges the parameters into its own. */
  popTo: <Name extends RouteName>(name: Name, params?: Partial<ParamsOf<Name>>) => void
  goBack(): void
  canGoBack(): boolean
  isFocused(): boolean
  setParams(params: Partial<Params>): void
  addListener(event: 'focus' | 'blur' | 'beforeRemove', listener: () => void): () => void
  dispatch(action: NavigationAction): void
}

/** For code that only opens screens. */
export type Navigate = Pick<Navigation, 'navigate'>

/** The props of a screen: `ScreenProps<typeof ROUTE_COUPON>` if it reads its route's parameters. */
export type ScreenProps<Name extends RouteName = never> = [Name] extends [never]
  ? { navigation: Navigation }
  : { navigation: Navigation<ParamsOf<Name>>; route: { params: ParamsOf<Name> } }

/** The navigation of the surrounding screen. */
export const useNavigation = () => useAnyNavigation<Navigation>()
