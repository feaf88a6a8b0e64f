import { type GestureResponderEvent, Platform } from 'react-native'

/** The longest pause within a double press, in milliseconds, and how far the finger may move meanwhile. */
const PAUSE = 350
const REACH = 40

let last = { time: -Infinity, x: 0, y: 0, place: undefined as unknown }

/**
 * Whether a press only continues one that began on another page or sheet. What has taken its place must ignore it:
 * otherwise two quick presses on "Review" would also confirm the order.
 */
export function isLeftOver(event: GestureResponderEvent | undefined, place: unknown) {
  // The journeys press as soon as a page appears.
  if (Platform.OS === 'web') return false
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {}
  const time = Date.now()
  // A screen reader's press has no position.
  const continues = x + y > 0 && time - last.time < PAUSE && Math.hypot(x - last.x, y - last.y) < REACH
  last = { time, x, y, place: continues ? last.place : place }
  return last.place !== place
}
