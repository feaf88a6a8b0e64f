import { RefreshControl, type RefreshControlProps } from 'react-native'
import { useTheme } from '@/core/theme/theme'

export type PullToRefreshProps = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'style' | 'children'>

/** Refetches when the page is pulled down. Pass it as the `refreshControl` of a scroll view. */
export function PullToRefresh(props: PullToRefreshProps) {
  const color = useTheme().get('action')
  return <RefreshControl colors={[color]} tintColor={color} {...props} />
}
