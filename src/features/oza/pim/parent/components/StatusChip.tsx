import type { ReactElement } from 'react'
import { Icon } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { useTheme } from '@/core/theme/theme'

type Props = { tone: 'success' | 'warning' | 'error'; children: ReactElement<DrawingProps> }

/** An icon in a tint of the status colour. */
export const StatusChip = ({ tone, children }: Props) => (
  <Icon chip themeVariant={`semantic.${tone}`} bgcolour={useTheme().get(`semantic.${tone}`, 0.12)}>
    {children}
  </Icon>
)
