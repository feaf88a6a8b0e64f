import { ActivityIndicator, View } from 'react-native'
import { useTheme } from '@/core/theme/theme'

export function Loader() {
  const theme = useTheme()
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <ActivityIndicator color={theme.get('primary')} />
    </View>
  )
}
