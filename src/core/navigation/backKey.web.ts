/** Marks the entry that this run puts before Back; one from before a reload would load the page anew. */
const mark = Date.now()
const isOurs = () => history.state === mark

/** In the browser its Back is the phone's back key. It leaves the app only where the key would. */
export function listenToBackKey(press: () => boolean) {
  const onBack = () => {
    if (isOurs()) return
    // A phone hands the key to the dialog in front; here dialogs listen to Escape.
    const hasDialog = document.querySelector('[aria-modal="true"]')
    if (hasDialog) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
    if (hasDialog || press()) history.pushState(mark, '')
    else history.back()
  }
  const standBy = () => isOurs() || history.pushState(mark, '')
  standBy()
  addEventListener('popstate', onBack)
  // Where there was no page to leave for, the next touch arms the key again.
  addEventListener('pointerdown', standBy)
  return () => {
    removeEventListener('popstate', onBack)
    removeEventListener('pointerdown', standBy)
  }
}
