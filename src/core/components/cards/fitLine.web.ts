const observed = new WeakSet<HTMLElement>()

/**
 * Browsers don't scale a text down, so this does. It is called for the same element again when its page is focused
 * again.
 */
function fit(element: HTMLElement | null) {
  if (!element || observed.has(element)) return
  observed.add(element)
  const shrink = () => {
    element.style.zoom = ''
    const { clientWidth: room, scrollWidth: needed } = element
    // Both widths are rounded, and scaled text is slightly wider than its share.
    if (needed > room) element.style.zoom = String(Math.max((0.97 * room) / needed, 0.25))
  }
  const onResize = () => {
    shrink()
    // The font may load after the text.
    if (document.fonts.status === 'loading') void document.fonts.ready.then(shrink)
  }
  new ResizeObserver(onResize).observe(element)
  new MutationObserver(shrink).observe(element, { characterData: true, childList: true, subtree: true })
}

export const fitLine = { numberOfLines: 1, ref: fit }
