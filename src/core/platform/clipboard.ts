import { getStringAsync, setStringAsync } from 'expo-clipboard'

/** Puts a text on the clipboard; false when the phone refuses. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false)

/** The text on the clipboard, empty when there is none or the customer does not allow it. */
export const readClipboard = (): Promise<string> => getStringAsync().catch(() => '')
