import { useLayoutEffect } from 'react'
import { type GestureResponderEvent, Platform } from 'react-native'

/**
 * The longest pause within a double press, in milliseconds, and how far the finger may move meanwhile. A page takes about
 * as long to move in.
 */
const PAUSE = 500
const REACH = 40
/** Milliseconds that a slow phone takes to show what a press opens, at most. */
const RENDERING = 3000

let last = { time: -Infinity, x: 0, y: 0, place: undefined as unknown }

/** In browsers, the journeys press as soon as a page appears. A screen reader's press has no position. */
const isTouch = (event?: GestureResponderEvent): event is GestureResponderEvent =>
  Platform.OS !== 'web' && Boolean(event?.nativeEvent?.pageX)

const continuesLast = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  Date.now() - last.time < PAUSE && Math.hypot(pageX - last.x, pageY - last.y) < REACH

/**
 * Whether a press only continues one that began at another place: on another page, in another sheet, or on a button that
 * has become another one. What is there now must ignore it: otherwise two quick presses on "Review" would also confirm the
 * order.
 */
export function isLeftOver(event: GestureResponderEvent | undefined, place: unknown) {
  if (!isTouch(event)) return false
  const { pageX: x, pageY: y } = event.nativeEvent
  last = { time: Date.now(), x, y, place: continuesLast(event) ? last.place : place }
  return last.place !== place
}

/** Called on each touch of the app. Also one that presses nothing, e.g. on a page that is closing, continues a press. */
export function noteRepeatedTouch(event: GestureResponderEvent) {
  if (isTouch(event) && continuesLast(event)) last.time = Date.now()
}

/**
 * For a button: the press that has opened its page lasts until it appears. A slow phone may render the page for longer
 * than a pause, and the customer presses again because nothing has happened.
 */
export function usePressUntilShown() {
  useLayoutEffect(() => {
    if (Date.now() - last.time < RENDERING) last.time = Date.now()
  }, [])
}

/**
 * For a press that makes its button load: it lasts until the response. Nobody has read what the page then shows, e.g. a
 * new price, so the next quick press must not confirm that.
 */
export function usePressUntilLoaded(loading: boolean, place: unknown) {
  // A layout effect, so that it comes before the next touch.
  useLayoutEffect(() => {
    if (!loading || last.place !== place || Date.now() - last.time > PAUSE) return
    return () => {
      if (last.place === place) last = { ...last, time: Date.now(), place: 'a loaded page' }
    }
  }, [loading, place])
}
