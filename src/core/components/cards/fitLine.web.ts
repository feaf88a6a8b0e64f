const followed = new WeakSet<HTMLElement>()

/** Browsers do not draw a text smaller by themselves. A page that comes to the front again hands its texts over anew. */
function fit(element: HTMLElement | null) {
  if (!element || followed.has(element)) return
  followed.add(element)
  const shrink = () => {
    element.style.zoom = ''
    const { clientWidth: room, scrollWidth: needed } = element
    // Both are rounded, and a smaller text comes out a little wider than its share.
    if (needed > room) element.style.zoom = String(Math.max((0.97 * room) / needed, 0.25))
  }
  const follow = () => {
    shrink()
    // Its typeface may come later than the text.
    if (document.fonts.status === 'loading') void document.fonts.ready.then(shrink)
  }
  new ResizeObserver(follow).observe(element)
  new MutationObserver(shrink).observe(element, { characterData: true, childList: true, subtree: true })
}

export const fitLine = { numberOfLines: 1, ref: fit }
