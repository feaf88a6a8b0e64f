const stop = (event: Event) => event.stopPropagation()

/** A browser reports a click also when the mouse was moved meanwhile: this one is not to press anything. */
export function endPress() {
  addEventListener('click', stop, { capture: true })
  addEventListener('pointerup', () => setTimeout(() => removeEventListener('click', stop, { capture: true })), {
    once: true,
  })
}
