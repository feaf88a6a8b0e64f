import { useLayoutEffect, useRef } from 'react'
import { type GestureResponderEvent, Platform } from 'react-native'

/** Milliseconds in which nobody can read what has just appeared. A page needs half of it to move in. */
export const UNREAD = 800
/** Taps on one spot with shorter pauses than this, in milliseconds, are one press, however many there are. */
const PAUSE = 300
/** How far the finger moves between them. */
const REACH = 40

const none = { x: Infinity, y: Infinity, time: 0, heardAt: 0 }
/** The last tap, and when a tap there last had an effect, or was the first. */
let last = none
let sceneChangedAt = 0

/** Called when a page or a sheet comes or goes. */
export function noteSceneChange() {
  sceneChangedAt = performance.now()
}

/** For what the customer does between two taps, e.g. typing: the second one is then meant. */
export function endPress() {
  last = none
}

/** When the finger was there. A busy phone handles the press much later. */
export const pressedAt = (event?: GestureResponderEvent) =>
  // Touches have the clock of `performance.now`. Only a finger's press has a time.
  event?.nativeEvent?.timestamp || performance.now()

const isFromLast = ({ pageX, pageY }: GestureResponderEvent['nativeEvent']) =>
  Math.hypot(pageX - last.x, pageY - last.y) < REACH

/** Called after each tap, also if it has pressed nothing, e.g. because the button wasn't ready yet. */
export function noteTap({ nativeEvent }: GestureResponderEvent) {
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent
  last = { x, y, time, heardAt: isFromLast(nativeEvent) ? last.heardAt : time }
}

/**
 * Returns a function that tells whether a press only repeats the last tap, although something else is there now: another
 * page, or a button that has another label or has just become ready, e.g. with a new price. Otherwise two quick taps on
 * "Review" would also confirm the order.
 */
export function useIsLeftOver(label: string | undefined, isReady: boolean) {
  const changedAt = useRef(0)
  // A layout effect, so that it comes before the next touch.
  useLayoutEffect(() => {
    changedAt.current = performance.now()
  }, [label, isReady])
  return (event?: GestureResponderEvent) => {
    // In browsers, the journeys press as soon as a page appears. Only a finger's press has a time and a position.
    if (Platform.OS === 'web' || !event?.nativeEvent?.timestamp) return false
    const time = pressedAt(event)
    const shownAt = Math.max(changedAt.current, sceneChangedAt)
    const isTooEarly = time < shownAt + UNREAD || time < last.time + PAUSE
    if (isFromLast(event.nativeEvent) && last.heardAt < shownAt && isTooEarly) return true
    last = { ...last, heardAt: time }
    return false
  }
}
