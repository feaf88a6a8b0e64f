import type { ReactElement } from 'react'
import { Icon } from '@/core/components/icons/Icon'
import type { DrawingProps } from '@/core/components/icons/drawing'
import type { ProductKind } from '@/core/components/products/productTypes'
import { readableOn } from '@/core/theme/readableOn'
import { Mapper } from '@/themes/individual/shared/palettes'

const families: Partial<Record<string, { themeColor: string }>> = Mapper

/** The icon of a family of products, in its own colour. The tiles themselves share the segment's colour. */
export function FamilyChip({ type, children }: { type: ProductKind; children: ReactElement<DrawingProps> }) {
  // All types without a colour are investments.
  const { themeColor: ground } = families[type] ?? Mapper.Investment
  return (
    <Icon chip colour={readableOn(ground, '#ffffff', 3)} bgcolour={ground}>
      {children}
    </Icon>
  )
}
