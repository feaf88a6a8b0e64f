const followed = new WeakSet<HTMLElement>()

/** Browsers do not draw a text smaller by themselves. A page that comes to the front again hands its texts over anew. */
function fit(element: HTMLElement | null) {
  if (!element || followed.has(element)) return
  followed.add(element)
  const shrink = () => {
    element.style.zoom = ''
    const { clientWidth: room, scrollWidth: needed } = element
    // Both are rounded.
    if (needed > room) element.style.zoom = String(Math.max((room - 1) / needed, 0.25))
  }
  new ResizeObserver(shrink).observe(element)
  // Its typeface may come later than the text.
  requestAnimationFrame(() => document.fonts.status === 'loading' && document.fonts.ready.then(shrink))
  new MutationObserver(shrink).observe(element, { characterData: true, childList: true, subtree: true })
}

export const fitLine = { numberOfLines: 1, ref: fit }
