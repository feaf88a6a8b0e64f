import { AccessibilityInfo, TextInput, type ViewInstance } from 'react-native'

let isOn = false
AccessibilityInfo.isScreenReaderEnabled().then((value) => (isOn = value))
AccessibilityInfo.addEventListener('screenReaderChanged', (value) => (isOn = value))

/** Whether a screen reader is on. Browsers don't report that. */
export const isScreenReaderOn = () => isOn

/** Queues a text for the screen reader. Browsers use `role="alert"` and `aria-live` instead. */
export const announce: ((text: string) => void) | undefined = (text) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })

/** Moves the screen reader's focus to a view, unless a text field is focused. */
export function startReadingAt(view: ViewInstance) {
  if (isOn && !TextInput.State.currentlyFocusedInput()) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}
