import type { ReactNode } from 'react'
import { GUTTER } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'
import { FullWidth } from './FullWidth'

type Props = { paddingTop?: number; paddingBottom?: number; children?: ReactNode }

/** A part of the page with a light grey background, across the full width of the screen. */
export function GreySection({ paddingTop = 25, paddingBottom = 25, children }: Props) {
  const grey = useTheme().get('neutral.GrayishGray', 0.25)
  return (
    <FullWidth color={grey} horizontalPadding={GUTTER} style={{ paddingTop, paddingBottom }}>
      {children}
    </FullWidth>
  )
}
