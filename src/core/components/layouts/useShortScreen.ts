import { useWindowDimensions } from 'react-native'

/** Whether the screen is so short that pictures and gaps must make room for the text and the button. */
export const useShortScreen = () => useWindowDimensions().height < 700
