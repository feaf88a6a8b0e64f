import type { ComponentType } from 'react'
import { ScreenLoadError } from '@/core/components/errors/ScreenLoadError'
import { Loader } from '@/core/components/loaders/Loader'
import { later } from '@/core/utils/later'

// biome-ignore lint/suspicious/noExplicitAny: a screen takes the route and navigation of whatever navigator shows it
// oxlint-disable-next-line typescript/no-explicit-any
export type Screen = ComponentType<any>

type RouteDeclaration =
  Screen | { component: Screen; initialParams?: Record<string, unknown>; options?: Record<string, unknown> }

/** Route name to screen, in the order in which the navigator declares them. */
type RouteTable = Record<string, RouteDeclaration>

const declared = new Set<string>()
const listeners = new Set<() => void>()

/** Makes a navigator's table of routes known, so that tiles and menus can tell which journeys exist. */
export function routeTable<Table extends RouteTable>(table: Table): Table {
  for (const name of Object.keys(table)) declared.add(name)
  // Later, as the table may be read while a screen is drawn.
  queueMicrotask(() => {
    for (const listener of listeners) listener()
  })
  return table
}

/** Tells when further routes have been declared; for `useSyncExternalStore`. */
export function onRoutesDeclared(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Whether some navigator that has been loaded declares the route. */
export const isRouteDeclared = (name: string) => declared.has(name)

/** A screen or a whole journey's stack whose code is loaded when it is first opened. */
export const lazyScreen = (load: () => Promise<{ default: Screen }>) =>
  later(() => load().then((module) => module.default), Loader, ScreenLoadError)

/** How every stack shows its screens: they draw their own headers, and the way back is theirs. */
export const stackOptions = {
  headerShown: false,
  gestureEnabled: false,
  // Without `flex` a browser makes a screen as high as its content, and what stands at its bottom can't be seen.
  cardStyle: { flex: 1, backgroundColor: '#FFFFFF' },
}

type NavigatorScreen = ComponentType<{
  name: string
  component: Screen
  initialParams?: Record<string, unknown>
  options?: Record<string, unknown>
}>

/** The screens of a table, to be put between a navigator's tags. */
export const screensOf = (table: RouteTable, Screen: unknown) => {
  const Declared = Screen as NavigatorScreen
  return Object.entries(table).map(([name, declaration]) => (
    <Declared
      key={name}
      name={name}
      {...(typeof declaration === 'object' && 'component' in declaration
        ? declaration
        : { component: declaration as Screen })}
    />
  ))
}
