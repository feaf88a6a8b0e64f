import { NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, useContext, useEffect, useRef } from 'react'
import { isApplying } from '@/core/network/tokens'
import { keepsAnswers } from './answers'
import { hasHome } from './router'
import { routeNamed } from './screens'
import { notifyPageChange } from './pageChanges'

/** What a page's close control does: the texts of its exit sheet, and how it leaves. */
export type WayOut = { title?: string; message?: string; leave?: () => void }

type OpenScreen = { key: string; name: string }

const waysOut: { key?: string; way: { current?: WayOut } }[] = []

/** The keys of screens with input. They ask before they close, even without a `WayOut`. */
const screensWithInput = new Set<string>()

/** Registers the way out of the calling screen. */
export function useWayOut(wayOut?: WayOut) {
  const key = useContext(NavigationRouteContext)?.key
  const way = useRef(wayOut)
  useEffect(() => {
    way.current = wayOut
  })
  useEffect(() => {
    const entry = { key, way }
    waysOut.push(entry)
    return () => void waysOut.splice(waysOut.indexOf(entry), 1)
  }, [key])
}

/** For fields: returns a function that marks the screen as having input. */
export function useMarkDirty() {
  const key = useContext(NavigationRouteContext)?.key
  return () => void (key && screensWithInput.add(key))
}

/** Returns how to leave these open screens, the topmost last. Undefined if they may close without asking. */
export function wayOutOf([bottom, ...open]: readonly OpenScreen[]): WayOut | undefined {
  // Input on a hub, such as the period of a list, is only a filter.
  const hasInput = ({ key, name }: OpenScreen) =>
    (screensWithInput.has(key) || keepsAnswers(key)) && !routeNamed(name)?.hub
  const isCustomer = hasHome([bottom!])
  const hasEntered = open.some(hasInput) || (!isCustomer && isApplying())
  const ways = open.map(({ key }) => waysOut.findLast((one) => one.key === key && one.way.current)?.way.current)
  const own = ways.findLast(Boolean)
  if (!own) return hasEntered ? {} : undefined
  // The default texts warn of lost input, and a journey that was only opened has none.
  const isJustOpened = isCustomer && open.length < 2 && !hasEntered && !own.title && !own.message
  return isJustOpened ? undefined : own
}

const outcomeScreens = new Set<string | undefined>()

/**
 * Marks the calling screen as showing an outcome. Nothing may replace it until the customer has read it. A screen that
 * shows the outcome in a sheet passes whether that is open.
 */
export function useOutcome(isShown = true) {
  const key = useContext(NavigationRouteContext)?.key
  useEffect(() => {
    if (!isShown) return
    outcomeScreens.add(key)
    return () => {
      outcomeScreens.delete(key)
      notifyPageChange()
    }
  }, [key, isShown])
}

export const tellsOutcome = (screen?: string) => outcomeScreens.has(screen)

const mountedScreens = new Set<string>()

/** Wraps each screen, and tracks it until it has unmounted, i.e. after its closing animation. */
export function MountTracker({ screen, children }: { screen: string; children: ReactNode }) {
  useEffect(() => {
    mountedScreens.add(screen)
    notifyPageChange()
    return () => {
      mountedScreens.delete(screen)
      screensWithInput.delete(screen)
      notifyPageChange()
    }
  }, [screen])
  return children
}

type Tree = { routes?: readonly { key?: string; state?: Tree }[] }

const keysIn = ({ routes = [] }: Tree = {}): (string | undefined)[] =>
  routes.flatMap(({ key, state }) => [key, ...keysIn(state)])

/** Whether a transition is running: the top screen isn't mounted yet, or a closed one still is. */
export function isMoving(tree: Tree) {
  const open = new Set(keysIn(tree))
  return !mountedScreens.has(tree.routes?.at(-1)?.key ?? '') || [...mountedScreens].some((screen) => !open.has(screen))
}
