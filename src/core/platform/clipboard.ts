import { setStringAsync } from 'expo-clipboard'

/** Copies a text to the clipboard. Resolves to false if that fails. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false)
