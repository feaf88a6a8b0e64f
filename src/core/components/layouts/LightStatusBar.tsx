import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'react-native'

/** Stands on a page whose top is dark, and shows the phone's clock, battery and signal in white while it is in front. */
export const LightStatusBar = () => useIsFocused() && <StatusBar barStyle="light-content" />
