let isPressed = false
document.addEventListener('pointerdown', () => void (isPressed = true), true)
for (const end of ['pointerup', 'pointercancel']) document.addEventListener(end, () => void (isPressed = false), true)

/**
 * Runs an action that may move the page, after the current press has ended. A browser fires a click only if the pointer
 * goes down and up over the same element.
 */
export function afterPress(run: () => void) {
  // The click event follows right after `pointerup`.
  const soon = () => void setTimeout(run)
  if (isPressed) document.addEventListener('pointerup', soon, { once: true })
  else soon()
}
