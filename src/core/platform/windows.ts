import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react'
import { canStack, onceGone } from './windowStack'

/*
 * The app's own windows, such as sheets. The next one opens when the previous one has closed. iOS shows only one at a
 * time: the newest, then the one before. There, a window can only cover another one if it is rendered within it.
 */

/** The page or a window, with the windows that may cover it. */
type Ground = {
  /** The windows that want to be shown, the newest last. */
  requests: symbol[]
  /** The window that may be shown. */
  next?: symbol
  /** The number of visible windows, including those that are closing. */
  openCount: number
}

const newGround = (): Ground => ({ requests: [], openCount: 0 })
const page = newGround()
const GroundContext = createContext(page)
export const WindowGround = GroundContext.Provider
export const useIsInWindow = () => useContext(GroundContext) !== page
export const useNewGround = () => useState(newGround)[0]

let openCount = 0
let isCleared = false
const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const notify = () => [...listeners].forEach((listener) => listener())

function update(ground: Ground, by = 0) {
  openCount += by
  ground.openCount += by
  if (ground.openCount === 0) ground.next = ground.requests.at(-1)
  notify()
}

/**
 * Whose turn it is. The window may be shown if it is its `own`, and must close immediately if it is the `others`'. An
 * uninvited window waits until all others have closed, because the customer may be typing there.
 */
export function useTurn(isWanted: boolean, isUninvited = false): 'own' | 'others' | 'nobodys' {
  const ground = useContext(GroundContext)
  const [id] = useState(() => Symbol('window'))
  useEffect(() => {
    if (!isWanted) return
    if (isUninvited) ground.requests.unshift(id)
    else ground.requests.push(id)
    update(ground)
    return () => {
      ground.requests.splice(ground.requests.indexOf(id), 1)
      update(ground)
    }
  }, [isWanted, isUninvited, ground, id])
  return useSyncExternalStore(subscribe, () => {
    const newest = ground.requests.at(-1)
    if (!newest || isCleared) return 'nobodys'
    if (canStack && !isUninvited && ground.requests.includes(id)) return 'own'
    if (newest !== id) return 'others'
    return ground.next === id ? 'own' : 'nobodys'
  })
}

/** Counts a window while it is visible. */
export function useStanding(isThere: boolean) {
  const ground = useContext(GroundContext)
  useEffect(() => {
    if (!isThere) return
    update(ground, 1)
    return () => onceGone(() => update(ground, -1))
  }, [isThere, ground])
}

export const isScreenTaken = () => isCleared
export const isWindowOpen = () => openCount > 0

/** Closes all windows. Resolves when they have closed. */
export function clearScreen() {
  isCleared = true
  notify()
  return new Promise<void>((resolve) => {
    const check = () => {
      if (openCount > 0) return
      unsubscribe()
      resolve()
    }
    const unsubscribe = subscribe(check)
    check()
  })
}

/** Allows windows again. Those that are still wanted reopen. */
export function freeScreen() {
  isCleared = false
  notify()
}
