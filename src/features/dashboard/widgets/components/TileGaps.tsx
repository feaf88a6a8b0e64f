import type { ReactNode } from 'react'
import { Spacer } from '@/core/components'
import type { SpacerSize } from '@/core/components/spacing/Spacer'

type Props = { children?: ReactNode; topSpacing?: boolean; bottomSpacing?: boolean; size?: SpacerSize }

/** Keeps tiles and widgets apart; one that shows nothing leaves no gap when the gap stands with it. */
export const TileGaps = ({ children, topSpacing = false, bottomSpacing = false, size = 'sm' }: Props) => (
  <>
    {topSpacing && <Spacer size={size} />}
    {children}
    {bottomSpacing && <Spacer size={size} />}
  </>
)
