import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import type { ProductDetails } from '../types'
import './texts'

const nothing: ProductDetails = {}

/** The product that the customer looks at; an empty record when there is none. */
export const useProductRecord = (): ProductDetails =>
  useSelector((state: RootState) => state.products.productDetails.selectedItem?.productDetails) ?? nothing
