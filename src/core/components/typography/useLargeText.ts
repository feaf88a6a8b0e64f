import { useState } from 'react'
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native'

/**
 * Whether the customer uses large text, which leaves no space for content side by side. The smallest such sizes are
 * 1.3 on Android, which reports slightly less, and 1.35 on an iPhone.
 */
export const useLargeText = () => useWindowDimensions().fontScale > 1.25

/**
 * Whether the text is so large for this screen that a footer with consents would leave no space for the content, so that
 * footers have to scroll, too. On a short phone that begins well below twice the usual size, which is Android's largest.
 */
export function useFooterScrolls() {
  const { fontScale, height } = useWindowDimensions()
  return fontScale > 2 || (fontScale > 1 && height / fontScale < 430)
}

/** Higher than a status bar, and lower than any keyboard. */
const BARS = 150

/**
 * The same for a sheet, whose title then scrolls, too. On a short phone, an open keyboard leaves too little space even at
 * the usual text size: pass `onLayout` to the view above the keyboard.
 */
export function useSheetScrolls() {
  const { fontScale, height } = useWindowDimensions()
  const [free, setFree] = useState(height)
  const footerScrolls = useFooterScrolls()
  const scrollsAll = footerScrolls || free / fontScale < 370
  return {
    scrollsAll,
    /** For a list with a search field, which scrolls by itself: there is only space for the two. */
    hidesEnds: scrollsAll && free < height - BARS,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setFree(nativeEvent.layout.height),
  }
}
