import { ProductType } from '@/core/components/products/productTypes'

export type TileContent<Product> = {
  productType?: string
  products?: readonly Product[]
  /** the most products shown in place */
  max?: number
  stpOn?: boolean
}

/** What an open tile shows: its first products and, under them, a link to all of them or the empty state. */
export function tileContent<Product>(
  { productType, products = [], max = 2, stpOn }: TileContent<Product>,
  open: boolean,
): { shown: readonly Product[]; below?: 'more' | 'empty' } {
  if (!open || products.length === 0) return { shown: [] }
  const shown = products.slice(0, max)
  // The page of the teen accounts also offers to open another one, so its link shows with a full list already.
  const more = productType === ProductType.OzaPimAccounts ? shown.length >= max : shown.length < products.length
  return { shown, below: more ? 'more' : stpOn ? 'empty' : undefined }
}
