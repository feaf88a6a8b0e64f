import { useWindowDimensions } from 'react-native'

/** Whether the customer uses large text, which leaves no space for content side by side. */
export const useLargeText = () => useWindowDimensions().fontScale > 1.3
