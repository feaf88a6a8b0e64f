import { NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, useContext, useEffect, useRef } from 'react'
import { isApplying } from '@/core/network/tokens'
import { keepsAnswers } from './answers'
import { isLetInto } from './router'
import { routeNamed } from './screens'
import { lookAgain } from './waitingLink'

/** How a page is left for good, as its close control does it: its own question, and its own way out. */
export type WayOut = { title?: string; message?: string; leave?: () => void }

type Open = { key: string; name: string }

const waysOut: { key?: string; way: { current?: WayOut } }[] = []

/** The screens on which the customer has entered something: what they ask about that have no way out of their own. */
const entered = new Set<string>()

/** Tells how the screen that this is called in is left. */
export function useWayOut(newest?: WayOut) {
  const key = useContext(NavigationRouteContext)?.key
  const way = useRef(newest)
  useEffect(() => {
    way.current = newest
  })
  useEffect(() => {
    const own = { key, way }
    waysOut.push(own)
    return () => void waysOut.splice(waysOut.indexOf(own), 1)
  }, [key])
}

/** For a field: notes that the customer has entered something on its screen. */
export function useNoteEntry() {
  const key = useContext(NavigationRouteContext)?.key
  return () => void (key && entered.add(key))
}

/** How these screens, the last one in front, are left; nothing when they may just close. */
export function wayOutOf([bottom, ...open]: readonly Open[]): WayOut | undefined {
  // What is chosen on a hub, such as the period of a list, only changes what it shows.
  const isTouched = ({ key, name }: Open) => (entered.has(key) || keepsAnswers(key)) && !routeNamed(name)?.hub
  const isCustomer = isLetInto([bottom!])
  const hasEntered = open.some(isTouched) || (!isCustomer && isApplying())
  const ways = open.map(({ key }) => waysOut.findLast((one) => one.key === key && one.way.current)?.way.current)
  const own = ways.findLast(Boolean)
  if (!own) return hasEntered ? {} : undefined
  // The usual question speaks of what was entered. Whoever has just opened a journey has nothing to lose.
  const isOnlyOpened = isCustomer && open.length < 2 && !hasEntered && !own.title && !own.message
  return isOnlyOpened ? undefined : own
}

const telling = new Set<string | undefined>()

/** For what tells how something went: nobody takes the customer from its screen until it has been read. */
export function useOutcome() {
  const key = useContext(NavigationRouteContext)?.key
  useEffect(() => {
    telling.add(key)
    return () => {
      telling.delete(key)
      lookAgain()
    }
  }, [key])
}

export const tellsOutcome = (screen?: string) => telling.has(screen)

const standing = new Set<string>()

/** Around each screen: knows it until it has gone, with all that it does on its way out. */
export function Standing({ screen, children }: { screen: string; children: ReactNode }) {
  useEffect(() => {
    standing.add(screen)
    lookAgain()
    return () => {
      standing.delete(screen)
      entered.delete(screen)
      lookAgain()
    }
  }, [screen])
  return children
}

type Tree = { routes?: readonly { key?: string; state?: Tree }[] }

const keysIn = ({ routes = [] }: Tree = {}): (string | undefined)[] =>
  routes.flatMap(({ key, state }) => [key, ...keysIn(state)])

/** Whether the screen in front isn't drawn yet, or one that has been closed is still there. */
export function isMoving(tree: Tree) {
  const open = new Set(keysIn(tree))
  return !standing.has(tree.routes?.at(-1)?.key ?? '') || [...standing].some((screen) => !open.has(screen))
}
