/** Marks this run's history entry that catches Back. One from before a reload would reload the page. */
const mark = Date.now()
const isOurs = () => history.state === mark

/** The browser's Back acts as the phone's back key, and leaves the app only where that would. */
export function listenToBackKey(press: () => boolean) {
  const onBack = () => {
    if (isOurs()) return
    // On a phone the open dialog gets the key. In a browser dialogs listen to Escape.
    const hasDialog = document.querySelector('[aria-modal="true"]')
    if (hasDialog) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
    if (hasDialog || press()) history.pushState(mark, '')
    else history.back()
  }
  const addEntry = () => isOurs() || history.pushState(mark, '')
  addEntry()
  addEventListener('popstate', onBack)
  // If there was no page to go back to, the next touch adds the entry again.
  addEventListener('pointerdown', addEntry)
  return () => {
    removeEventListener('popstate', onBack)
    removeEventListener('pointerdown', addEntry)
  }
}
