import { ProductType } from '@/core/components/products/productTypes'

export type TileContent<Product> = {
  productType?: string
  products?: readonly Product[]
  /** the maximum number of products shown in place */
  max?: number
  stpOn?: boolean
}

/**
 * Returns what an expanded tile shows: its first products, and below them a link to all products or the empty state.
 */
export function tileContent<Product>(
  { productType, products = [], max = 2, stpOn }: TileContent<Product>,
  open: boolean,
): { shown: readonly Product[]; below?: 'more' | 'empty' } {
  if (!open || products.length === 0) return { shown: [] }
  const shown = products.slice(0, max)
  // The page of the teen accounts also offers to open another one, so a full list is enough for its link.
  const more = productType === ProductType.OzaPimAccounts ? shown.length >= max : shown.length < products.length
  return { shown, below: more ? 'more' : stpOn ? 'empty' : undefined }
}
