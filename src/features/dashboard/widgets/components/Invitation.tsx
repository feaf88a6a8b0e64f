import type { ComponentProps } from 'react'
import { ProductPlaceholder } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useTheme } from '@/core/theme/theme'
import { FamilyChip } from './FamilyChip'
import { TileGaps } from './TileGaps'

/** Invites the customer to the first product of a family. */
export const Invitation = ({ type, ...props }: ComponentProps<typeof ProductPlaceholder> & { type: ProductKind }) => (
  <TileGaps bottomSpacing size="md">
    <ProductPlaceholder
      icon={
        <FamilyChip type={type}>
          <PlusIcon />
        </FamilyChip>
      }
      bgColor={useTheme().get('surface')}
      borderWidth={1}
      {...props}
    />
  </TileGaps>
)
