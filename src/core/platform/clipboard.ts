import { setStringAsync } from 'expo-clipboard'

/** Puts a text on the clipboard; false when the phone refuses. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false)
