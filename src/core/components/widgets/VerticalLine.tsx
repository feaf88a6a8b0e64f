import { View } from 'react-native'
import { useTheme } from '@/core/theme/theme'

/** A thin line between two blocks side by side. */
export const VerticalLine = () => (
  <View style={{ width: 1, height: 40, backgroundColor: useTheme().get('neutral.GrayishGray') }} />
)
