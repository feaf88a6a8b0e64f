/**
 * The distance from the current position to a page, in page widths; negative if the page is before it. In a loop it is
 * the shorter way.
 */
export function pageOffset(page: number, position: number, count: number, loop: boolean) {
  'worklet'
  const offset = page - position
  if (!loop) return offset
  const half = count / 2
  return ((((offset + half) % count) + count) % count) - half
}

/**
 * The page where a swipe ends that is released at `position`, with `speed` in pages per second: a neighbour of `start`
 * if the swipe was fast or long enough, otherwise `start`.
 */
export function landingPage(start: number, position: number, speed: number, last: number, loop: boolean) {
  'worklet'
  const moved = position - start
  const step = Math.abs(speed) > 0.8 ? Math.sign(speed) : Math.abs(moved) > 0.3 ? Math.sign(moved) : 0
  return loop ? start + step : Math.min(last, Math.max(0, start + step))
}
