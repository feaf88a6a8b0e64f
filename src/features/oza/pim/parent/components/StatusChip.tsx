import type { ReactElement } from 'react'
import { Icon } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { useTheme } from '@/core/theme/theme'

type Props = { tone: 'success' | 'warning' | 'error'; children: ReactElement<DrawingProps> }

/** A drawing on a tint of the colour that tells how something stands. */
export const StatusChip = ({ tone, children }: Props) => (
  <Icon chip themeVariant={`semantic.${tone}`} bgcolour={useTheme().get(`semantic.${tone}`, 0.12)}>
    {children}
  </Icon>
)
