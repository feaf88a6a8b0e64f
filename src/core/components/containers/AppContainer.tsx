import type { ViewProps } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** The frame of a page, within the safe area. */
export const AppContainer = ({ style, ...rest }: ViewProps) => (
  <SafeAreaView {...rest} style={[{ flexGrow: 1, flexShrink: 1 }, style]} />
)
