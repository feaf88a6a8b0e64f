import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react'
import { canStack, onceGone } from './windowStack'

/*
 * The app's own windows over its pages: sheets and the like. One that leaves makes room for the next. An iPhone shows one
 * at a time: the newest, then the one before. There only what is drawn within a window comes on top of it.
 */

/** The page, or a window, and what may lie on it. */
type Ground = {
  /** Those who ask to be shown; the newest is the last. */
  asking: symbol[]
  /** The one that may show. */
  next?: symbol
  /** How many are there, those on their way out included. */
  standing: number
}

const newGround = (): Ground => ({ asking: [], standing: 0 })
const page = newGround()
const GroundContext = createContext(page)
export const WindowGround = GroundContext.Provider
export const useIsInWindow = () => useContext(GroundContext) !== page
export const useNewGround = () => useState(newGround)[0]

let standing = 0
let isTaken = false
const watchers = new Set<() => void>()

function watch(watcher: () => void) {
  watchers.add(watcher)
  return () => void watchers.delete(watcher)
}

const tell = () => [...watchers].forEach((watcher) => watcher())

function change(ground: Ground, by = 0) {
  standing += by
  ground.standing += by
  if (ground.standing === 0) ground.next = ground.asking.at(-1)
  tell()
}

/**
 * Whether a window may show: it is its own turn, or another's, for which it makes room at once. One that nobody has asked
 * for waits until the others have gone: somebody may be typing there.
 */
export function useTurn(isWanted: boolean, isUninvited = false): 'own' | 'others' | 'nobodys' {
  const ground = useContext(GroundContext)
  const [id] = useState(() => Symbol('window'))
  useEffect(() => {
    if (!isWanted) return
    if (isUninvited) ground.asking.unshift(id)
    else ground.asking.push(id)
    change(ground)
    return () => {
      ground.asking.splice(ground.asking.indexOf(id), 1)
      change(ground)
    }
  }, [isWanted, isUninvited, ground, id])
  return useSyncExternalStore(watch, () => {
    const newest = ground.asking.at(-1)
    if (!newest || isTaken) return 'nobodys'
    if (canStack && !isUninvited && ground.asking.includes(id)) return 'own'
    if (newest !== id) return 'others'
    return ground.next === id ? 'own' : 'nobodys'
  })
}

/** Counts a window for as long as it is there. */
export function useStanding(isThere: boolean) {
  const ground = useContext(GroundContext)
  useEffect(() => {
    if (!isThere) return
    change(ground, 1)
    return () => onceGone(() => change(ground, -1))
  }, [isThere, ground])
}

export const isScreenTaken = () => isTaken
export const isWindowOpen = () => standing > 0

/** Sends all of them away, and tells when they have gone. */
export function clearScreen() {
  isTaken = true
  tell()
  return new Promise<void>((done) => {
    const look = () => {
      if (standing > 0) return
      stop()
      done()
    }
    const stop = watch(look)
    look()
  })
}

/** Lets them come back. */
export function freeScreen() {
  isTaken = false
  tell()
}
