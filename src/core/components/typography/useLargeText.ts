import { useWindowDimensions } from 'react-native'

/** Whether the customer reads large text, for which what stands side by side has no room. */
export const useLargeText = () => useWindowDimensions().fontScale > 1.3
