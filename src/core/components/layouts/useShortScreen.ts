import { useWindowDimensions } from 'react-native'

/** Whether the screen is so low that pictures and gaps have to give way to the words and the button. */
export const useShortScreen = () => useWindowDimensions().height < 700
