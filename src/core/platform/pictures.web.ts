/** So long after the customer last moved it, a page counts as being scrolled, in milliseconds. */
const SCROLLING = 200

let scrolled = -SCROLLING

export const isScrolled = () => performance.now() - scrolled < SCROLLING

/**
 * React draws in short steps. While a page is being scrolled, Chromium shows no new picture as long as a next step
 * waits, unless that has the lowest priority. React's scheduler, which has to start after this, hands its steps to
 * `setImmediate` where there is one.
 */
export function letPicturesPass() {
  if (!('scheduler' in globalThis)) return
  const note = (event: string, time: () => number) =>
    addEventListener(event, () => (scrolled = time()), { capture: true, passive: true })
  note('wheel', () => performance.now())
  note('touchmove', () => performance.now())
  // Whoever presses something waits for it.
  note('pointerdown', () => -SCROLLING)

  const setImmediate = (step: () => void) =>
    void scheduler.postTask(step, { priority: isScrolled() ? 'background' : 'user-visible' })
  Object.assign(globalThis, { setImmediate })
}
