import type { ViewProps } from 'react-native'
import { IconChip } from '@/core/components/icons/IconChip'

type Props = ViewProps & { radius?: number; color?: string }

/** A filled circle that holds something short. */
export const RoundBadge = ({ radius = 20, color = '#aaa', ...rest }: Props) => (
  <IconChip {...rest} size={2 * radius} color={color} />
)
