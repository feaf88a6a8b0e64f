import { type NavigationAction, useNavigation as useAnyNavigation } from '@react-navigation/native'
import type * as journeys from '@/core/app/journeys'
import type { TabName } from '@/core/app/tabs'
import type * as names from './routeNames'
import type { ParamsByRoute } from './screens'

export type RouteName = (typeof names)[keyof typeof names] | TabName

type Journeys = typeof journeys
type AllOf<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never
type Declared = AllOf<{ [Key in keyof Journeys]: ParamsByRoute<Journeys[Key]['routes']> }[keyof Journeys]>

/** What a route is opened with, as its journey declares it; anything while the route is still to come. */
export type ParamsOf<Name extends RouteName> = Name extends keyof Declared ? Declared[Name] : object

/** A route's parameters as arguments: they may be left out unless the route needs some. */
export type ParamsArgument<Name extends RouteName> =
  Record<never, never> extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>]

export type Open = <Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) => void

type DeclaredName = RouteName & keyof Declared

/** Where a press leads, for tables of them: `navigation.navigate(target.route, target.params)`. */
export type Target =
  | { [Name in DeclaredName]: { route: Name; params?: Declared[Name] } }[DeclaredName]
  | { route: Exclude<RouteName, DeclaredName>; params?: object }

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
