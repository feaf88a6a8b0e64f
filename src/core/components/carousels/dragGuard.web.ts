const ignore = (event: Event) => {
  event.stopPropagation()
  event.preventDefault()
}

/** A mouse that lets go of what it dragged also clicks on it; call this when the drag begins. */
export function ignoreClickAfterDrag() {
  const stop = () => removeEventListener('click', ignore, { capture: true })
  addEventListener('click', ignore, { capture: true })
  // The click, if there is one, comes just after the release.
  addEventListener('pointerup', () => setTimeout(stop, 50), { capture: true, once: true })
}
