import type { ComponentProps } from 'react'
import { ProductPlaceholder } from '@/core/components'
import { useTheme } from '@/core/theme/theme'
import { TileGaps } from './TileGaps'

/** Invites the customer to a product of a family that holds none yet. */
export const Invitation = (props: ComponentProps<typeof ProductPlaceholder>) => (
  <TileGaps bottomSpacing size="md">
    <ProductPlaceholder bgColor={useTheme().get('surface')} borderWidth={1} {...props} />
  </TileGaps>
)
