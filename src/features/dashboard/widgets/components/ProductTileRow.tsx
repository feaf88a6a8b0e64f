import { AccountRow } from '@/core/components/products/AccountRow'
import type { ProductKind } from '@/core/components/products/productTypes'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { testProps } from '@/core/utils/testProps'
import { getProductInfo } from '@/features/products/shared/productInfo'

type Props = {
  type: ProductKind
  product: object
  index: number
  /** How many supplementary cards belong to a card. */
  furtherCards: number
  onSelect: (product: object, productSubType?: string) => void
}

/** One product in its family's tile. */
export function ProductTileRow({ type, product, index, furtherCards, onSelect }: Props) {
  const t = useSegmentBasedTranslation()
  const { productSubType, ...shown } = getProductInfo(type, product, t)
  return (
    <AccountRow
      {...shown}
      {...testProps(`${type}${index}`)}
      divided
      noOfCards={furtherCards}
      onSelect={() => onSelect(product, productSubType)}
      style={{ marginHorizontal: spacing.md }}
    />
  )
}
