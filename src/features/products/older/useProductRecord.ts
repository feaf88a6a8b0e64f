import { useAppSelector } from '@/core/state/useAppSelector'
import type { ProductDetails } from '../shared/types'

const nothing: ProductDetails = {}

/** The product that the customer looks at; an empty record when there is none. */
export const useProductRecord = (): ProductDetails =>
  useAppSelector((state) => state.products.productDetails.selectedItem?.productDetails) ?? nothing
