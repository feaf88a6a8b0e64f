import type { ReactNode } from 'react'
import { Spacer } from '@/core/components'
import type { SpacerSize } from '@/core/components/spacing/Spacer'

type Props = { children?: ReactNode; topSpacing?: boolean; bottomSpacing?: boolean; size?: SpacerSize }

/** Adds the gaps between tiles and widgets. Render it inside a widget, so that a hidden widget leaves no gap. */
export const TileGaps = ({ children, topSpacing = false, bottomSpacing = false, size = 'sm' }: Props) => (
  <>
    {topSpacing && <Spacer size={size} />}
    {children}
    {bottomSpacing && <Spacer size={size} />}
  </>
)
