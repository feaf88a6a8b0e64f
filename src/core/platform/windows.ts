import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react'
import { noteSceneChange } from '@/core/navigation/doublePress'
import { canStack, onceGone } from './windowStack'

/*
 * The app's own windows, such as sheets. The next one opens when the previous one has closed. iOS shows only one at a
 * time: the newest, then the one before. There, a window can only cover another one if it is rendered within it.
 */

/** The page or a window, with the windows that may cover it. */
type Layer = {
  /** The windows that want to be shown, the newest last. */
  requests: symbol[]
  /** The window that may be shown. */
  next?: symbol
  /** The number of visible windows, including those that are closing. */
  openCount: number
}

const newLayer = (): Layer => ({ requests: [], openCount: 0 })
const page = newLayer()
const LayerContext = createContext(page)
export const WindowLayer = LayerContext.Provider
export const useIsInWindow = () => useContext(LayerContext) !== page
/** Returns a function that tells whether a window covers the surrounding page or window. */
export function useIsCovered() {
  const layer = useContext(LayerContext)
  return () => layer.openCount > 0
}
export const useNewLayer = () => useState(newLayer)[0]

let areSuspended = false
const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const notify = () => [...listeners].forEach((listener) => listener())

function update(layer: Layer, by = 0) {
  layer.openCount += by
  // What is below a window comes into sight when it begins to close, and not only when it has gone.
  if (by >= 0) noteSceneChange()
  if (layer.openCount === 0) layer.next = layer.requests.at(-1)
  notify()
}

/**
 * Whether the window may be `open`. If another one is open instead, it is `replaced` and must close without an
 * animation. An uninvited window waits until all others have closed, because the customer may be typing there.
 */
export function useWindowState(isWanted: boolean, isUninvited = false): 'open' | 'replaced' | 'closed' {
  const layer = useContext(LayerContext)
  const [id] = useState(() => Symbol('window'))
  useEffect(() => {
    if (!isWanted) return
    if (isUninvited) layer.requests.unshift(id)
    else layer.requests.push(id)
    update(layer)
    return () => {
      layer.requests.splice(layer.requests.indexOf(id), 1)
      update(layer)
    }
  }, [isWanted, isUninvited, layer, id])
  const state = useSyncExternalStore(subscribe, () => {
    const newest = layer.requests.at(-1)
    if (!newest || areSuspended) return 'closed'
    if (canStack && !isUninvited && layer.requests.includes(id)) return 'open'
    if (newest !== id) return 'replaced'
    return layer.next === id ? 'open' : 'closed'
  })
  // The effect withdraws the request only after this render, whose content may be cleared already.
  return state === 'open' && !isWanted ? 'closed' : state
}

/** Counts a window while it is visible. */
export function useCountWindow(isVisible: boolean) {
  const layer = useContext(LayerContext)
  useEffect(() => {
    if (!isVisible) return
    update(layer, 1)
    return () => onceGone(() => update(layer, -1))
  }, [isVisible, layer])
}

export const areWindowsSuspended = () => areSuspended
export const isWindowOpen = () => page.openCount > 0

/** Closes all windows until `resumeWindows`. Resolves when they have closed. */
export function suspendWindows() {
  areSuspended = true
  notify()
  return new Promise<void>((resolve) => {
    const check = () => {
      if (isWindowOpen()) return
      unsubscribe()
      resolve()
    }
    const unsubscribe = subscribe(check)
    check()
  })
}

/** Reopens the windows that are still wanted. */
export function resumeWindows() {
  areSuspended = false
  notify()
}
