/** How many pages' widths a page lies after the one in view; negative before it. In a loop it takes the shorter way. */
export function pageOffset(page: number, position: number, count: number, loop: boolean) {
  'worklet'
  const offset = page - position
  if (!loop) return offset
  const half = count / 2
  return ((((offset + half) % count) + count) % count) - half
}

/** The page where a swipe ends that is let go of at a position with a speed in pages a second: never far from its start. */
export function landingPage(start: number, position: number, speed: number, last: number, loop: boolean) {
  'worklet'
  const flung = Math.abs(speed) > 0.8 ? start + Math.sign(speed) : Math.round(position)
  const near = Math.min(start + 1, Math.max(start - 1, flung))
  return loop ? near : Math.min(last, Math.max(0, near))
}
