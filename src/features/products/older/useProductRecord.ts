import { useAppSelector } from '@/core/state/useAppSelector'
import type { ProductDetails } from '../shared/types'

const nothing: ProductDetails = {}

/** The selected product, or an empty record. */
export const useProductRecord = (): ProductDetails =>
  useAppSelector((state) => state.products.productDetails.selectedItem?.productDetails) ?? nothing
