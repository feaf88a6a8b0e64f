/** A page counts as being scrolled until this time after the last movement, in milliseconds. */
const SCROLL_TIME = 200

let lastScroll = -SCROLL_TIME

export const isScrolled = () => performance.now() - lastScroll < SCROLL_TIME

/**
 * Keeps scrolling smooth while React renders. React splits its work into short tasks. During scrolling, Chromium paints
 * no frame while such a task is pending, unless that has the lowest priority. React's scheduler passes its tasks to
 * `setImmediate` if that exists when it starts, so call this first.
 */
export function letPicturesPass() {
  if (!('scheduler' in globalThis)) return
  const note = (event: string, time: () => number) =>
    addEventListener(event, () => (lastScroll = time()), { capture: true, passive: true })
  note('wheel', () => performance.now())
  note('touchmove', () => performance.now())
  // After a press the customer waits for the result, so rendering gets its normal priority.
  note('pointerdown', () => -SCROLL_TIME)

  const setImmediate = (task: () => void) =>
    void scheduler.postTask(task, { priority: isScrolled() ? 'background' : 'user-visible' })
  Object.assign(globalThis, { setImmediate })
}
