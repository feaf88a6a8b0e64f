const ignore = (event: Event) => {
  event.stopPropagation()
  event.preventDefault()
}

/** Releasing the mouse after a drag also clicks the element. Call this when the drag begins to ignore that click. */
export function ignoreClickAfterDrag() {
  const stop = () => removeEventListener('click', ignore, { capture: true })
  addEventListener('click', ignore, { capture: true })
  // The click, if there is one, follows right after the release.
  addEventListener('pointerup', () => setTimeout(stop, 50), { capture: true, once: true })
}
