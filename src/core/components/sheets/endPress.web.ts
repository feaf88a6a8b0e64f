const stop = (event: Event) => event.stopPropagation()

/** Browsers fire a click even if the mouse was moved meanwhile. This suppresses it. */
export function endPress() {
  addEventListener('click', stop, { capture: true })
  addEventListener('pointerup', () => setTimeout(() => removeEventListener('click', stop, { capture: true })), {
    once: true,
  })
}
