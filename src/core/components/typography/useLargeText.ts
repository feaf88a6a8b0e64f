import { useWindowDimensions } from 'react-native'

/** Whether the customer uses large text, which leaves no space for content side by side. */
export const useLargeText = () => useWindowDimensions().fontScale > 1.3

/** Whether the text is so large that a footer would leave no space for the content, so that it has to scroll, too. */
export const useFooterScrolls = () => useWindowDimensions().fontScale > 2
