import { useLayoutEffect, useRef } from 'react'
import { type GestureResponderEvent, Platform } from 'react-native'

/**
 * The longest pause within a double press, in milliseconds, and how far the finger may move meanwhile. A page takes about
 * as long to move in.
 */
const PAUSE = 500
const REACH = 40
/**
 * Milliseconds that a slow phone takes to show what a press opens, at most. That is longer than a pause, and the customer
 * presses again because nothing has happened. So the pause also counts from when a control could be pressed.
 */
const RENDERING = 3000

let last = { time: -Infinity, x: 0, y: 0, place: undefined as unknown }

/** In browsers, the journeys press as soon as a page appears. A screen reader's press has no position. */
const isTouch = (event?: GestureResponderEvent): event is GestureResponderEvent =>
  Platform.OS !== 'web' && Boolean(event?.nativeEvent?.pageX)

const isNearLast = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  Math.hypot(pageX - last.x, pageY - last.y) < REACH

function continuesLast(event: GestureResponderEvent, readyAt = 0) {
  const [now, pause] = [Date.now(), Date.now() - last.time]
  return isNearLast(event) && (pause < PAUSE || (pause < RENDERING && now - readyAt < PAUSE))
}

/**
 * Returns a function that tells whether a press only continues one that began at another place: on another page, in
 * another sheet, or on a button that has become another one. What is there now must ignore it: otherwise two quick presses
 * on "Review" would also confirm the order.
 */
export function useIsLeftOver(place: unknown, isDisabled: boolean) {
  const readyAt = useRef(0)
  // Also for a button that gets another label, or is disabled until its page has loaded.
  useLayoutEffect(() => {
    readyAt.current = Date.now()
  }, [place, isDisabled])
  return (event?: GestureResponderEvent) => {
    if (!isTouch(event)) return false
    const { pageX: x, pageY: y } = event.nativeEvent
    last = { time: Date.now(), x, y, place: continuesLast(event, readyAt.current) ? last.place : place }
    return last.place !== place
  }
}

/** Called on each touch of the app. Also one that presses nothing, e.g. on a page that is closing, continues a press. */
export function noteRepeatedTouch(event: GestureResponderEvent) {
  if (!isTouch(event)) return
  if (continuesLast(event)) last.time = Date.now()
  else if (!isNearLast(event)) endPress()
}

/** For what the customer does between two presses, e.g. typing: the second press is then a new one. */
export function endPress() {
  last.time = -Infinity
}

/**
 * For a press that makes its button load: it lasts until the response. Nobody has read what the page then shows, e.g. a
 * new price, so the next quick press must not confirm that.
 */
export function usePressUntilLoaded(loading: boolean, place: unknown) {
  // A layout effect, so that it comes before the next touch.
  useLayoutEffect(() => {
    if (!loading || last.place !== place || Date.now() - last.time > RENDERING) return
    return () => {
      if (last.place === place) last = { ...last, time: Date.now(), place: 'a loaded page' }
    }
  }, [loading, place])
}
