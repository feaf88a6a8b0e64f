/** How many pages' widths a page lies after the one in view; negative before it. In a loop it takes the shorter way. */
export function pageOffset(page: number, position: number, count: number, loop: boolean) {
  'worklet'
  const offset = page - position
  if (!loop) return offset
  const half = count / 2
  return ((((offset + half) % count) + count) % count) - half
}

/**
 * The page where a swipe ends that is let go of at a position with a speed in pages a second: a neighbour of the one
 * where it began when it was flung there or came a good way, else that one.
 */
export function landingPage(start: number, position: number, speed: number, last: number, loop: boolean) {
  'worklet'
  const moved = position - start
  const step = Math.abs(speed) > 0.8 ? Math.sign(speed) : Math.abs(moved) > 0.3 ? Math.sign(moved) : 0
  return loop ? start + step : Math.min(last, Math.max(0, start + step))
}
