import { View, type ViewProps } from 'react-native'
import { useTheme } from '@/core/theme/theme'

/** The background of a page, in the theme's surface colour. */
export const AppSurface = ({ style = { flexGrow: 1 }, ...rest }: ViewProps) => (
  <View {...rest} style={[{ backgroundColor: useTheme().get('surface') }, style]} />
)
