import type { ProductKind } from '@/core/components/products/productTypes'
import type { ProductDetails } from '../../types'
import { TransactionHistoryList } from './TransactionHistoryList'

type Props = {
  primaryProductDetails: Partial<ProductDetails>
  productType: ProductKind
  refreshList?: boolean
  /** Callers give these; the list asks for its entries itself. */
  loading?: boolean
  productInfo?: object
  apiError?: object | null
  fromDate?: unknown
  toDate?: unknown
  productDetails?: object
}

/** The transactions of an investment account, under its dashboard. */
export const TransactionUi = ({ primaryProductDetails, productType, refreshList }: Props) => (
  <TransactionHistoryList productDetails={primaryProductDetails} productType={productType} refreshList={refreshList} />
)
