import type { ViewProps } from 'react-native'
import { type Edge, SafeAreaView } from 'react-native-safe-area-context'
import { useIsInTab } from '@/core/navigation/useIsInTab'
import { useIsInWindow } from '@/core/platform/windows'

const edgesInTab: Edge[] = ['top', 'left', 'right']

/** The frame of a page, within the safe area. Below a page in a tab, the tab bar leaves the space. */
export function AppContainer({ style, ...rest }: ViewProps) {
  const isInTab = useIsInTab()
  const isInWindow = useIsInWindow()
  return (
    <SafeAreaView
      edges={isInTab && !isInWindow ? edgesInTab : undefined}
      {...rest}
      style={[{ flexGrow: 1, flexShrink: 1 }, style]}
    />
  )
}
