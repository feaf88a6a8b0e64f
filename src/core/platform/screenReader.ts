import { AccessibilityInfo, TextInput, type ViewInstance } from 'react-native'

let isOn = false
AccessibilityInfo.isScreenReaderEnabled().then((value) => (isOn = value))
AccessibilityInfo.addEventListener('screenReaderChanged', (value) => (isOn = value))

/** Whether the phone reads the app out; a browser doesn't tell. */
export const isScreenReaderOn = () => isOn

/** Has a text read out after what is being read. Browsers find theirs by `role="alert"` and `aria-live`. */
export const announce: ((text: string) => void) | undefined = (text) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })

/** Takes whoever hears the app to a view, unless they are about to type. */
export function startReadingAt(view: ViewInstance) {
  if (isOn && !TextInput.State.currentlyFocusedInput()) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}
