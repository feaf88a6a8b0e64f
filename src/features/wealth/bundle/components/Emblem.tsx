import { cloneElement, type ReactElement } from 'react'
import { RoundBadge } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

/** A page's picture: an icon in two rings of the segment's colour. */
export function Emblem({ icon }: { icon: ReactElement<DrawingProps> }) {
  const theme = useTheme()
  const tint = theme.get('primary', 0.1)
  return (
    <RoundBadge aria-hidden radius={72} color={tint}>
      <RoundBadge radius={52} color={tint}>
        {cloneElement(icon, { width: 52, height: 52, fill: inkOf(theme, 'primary') })}
      </RoundBadge>
    </RoundBadge>
  )
}
