let isPressed = false
document.addEventListener('pointerdown', () => void (isPressed = true), true)
for (const end of ['pointerup', 'pointercancel']) document.addEventListener(end, () => void (isPressed = false), true)

/**
 * Runs what may move the page once the press that is under way has ended: a browser gives a press only to what lies
 * under the pointer both when it goes down and when it comes up.
 */
export function afterPress(run: () => void) {
  // The click itself comes right after the pointer's end.
  const soon = () => void setTimeout(run)
  if (isPressed) document.addEventListener('pointerup', soon, { once: true })
  else soon()
}
