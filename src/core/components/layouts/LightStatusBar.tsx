import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'react-native'

/** Shows the phone's clock, battery and signal in white while its screen is focused. For a page with a dark top. */
export const LightStatusBar = () => useIsFocused() && <StatusBar barStyle="light-content" />
