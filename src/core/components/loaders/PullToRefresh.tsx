import { RefreshControl, type RefreshControlProps } from 'react-native'
import { useTheme } from '@/core/theme/theme'

export type PullToRefreshProps = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'style' | 'children'>

/** Lets a page be pulled down to ask anew; goes into the `refreshControl` of what scrolls. */
export function PullToRefresh(props: PullToRefreshProps) {
  const color = useTheme().get('action')
  return <RefreshControl colors={[color]} tintColor={color} {...props} />
}
