import type { ViewProps } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** The page's frame, clear of notches and system bars. */
export const AppContainer = ({ style, ...rest }: ViewProps) => (
  <SafeAreaView {...rest} style={[{ flexGrow: 1, flexShrink: 1 }, style]} />
)
