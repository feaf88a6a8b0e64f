import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ProductKind } from '@/core/components/products/productTypes'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOutcome } from '@/core/state/useOutcome'
import { SetSelectedProductDetails } from '../state'
import type { ProductDetails, SelectedProductDetails } from '../types'
import { clearProductInfo, fetchProductInfo, fetchProductSelecter, getProductInfoResponse } from './productInformation'

/** What to fetch, and the names by which the page already knows the product. */
type Wanted = Omit<SelectedProductDetails, 'productDetails' | 'productType'> & {
  nickname?: string
  title?: string
  shortName?: string
}

/** Fetches the details of one product and makes it the one that the customer looks at. */
export function useProductDetails(
  productType: ProductKind,
  onError: (error: ApiFailure) => void = () => {},
  onSuccess: (productDetails: ProductDetails) => void = () => {},
) {
  const dispatch = useDispatch()
  const productDetailsInfo = useAppSelector(fetchProductSelecter(productType))
  const [wanted, setWanted] = useState<Wanted>({})

  useOutcome(productDetailsInfo, {
    onSuccess: (response) => {
      const details = getProductInfoResponse(productType, response)
      const { nickname = '', title = '', shortName = '', ...more } = wanted
      const productDetails = { ...details, nickname, title, shortName }
      dispatch(SetSelectedProductDetails({ ...more, productDetails, productType }))
      onSuccess(details)
    },
    onError,
  })

  return {
    productLoading: productDetailsInfo.loading,
    productDetailsInfo,
    fetchProductDetails: (product: Wanted) => {
      setWanted(product)
      fetchProductInfo(productType, dispatch, product.identifier ?? '', product.identifierType ?? null)
    },
    clearProductDetails: () => clearProductInfo(productType, dispatch),
  }
}
