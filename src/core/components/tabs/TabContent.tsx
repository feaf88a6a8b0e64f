import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTheme } from '@/core/theme/theme'

/** The background of a tab's page. */
export const TabContent = ({ children }: { children?: ReactNode }) => {
  const theme = useTheme()
  return <View style={{ flexGrow: 1, flexShrink: 1, backgroundColor: theme.get('background') }}>{children}</View>
}
