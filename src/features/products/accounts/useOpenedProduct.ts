import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import type { Navigation } from '@/core/navigation/screenProps'
import { getProductInfo } from '../shared/productInfo'
import type { ProductDetails } from '../shared/types'
import { clearInitTransactions, ClearProductDetails, clearTransactions, loanRepaymentActivityClear } from '../state'
import { hasFurtherDetails } from './productInformation'
import { useProductDetails } from './useProductDetails'

/** Fetches all about the product that a page was opened for, and forgets it when the customer leaves the page. */
export function useOpenedProduct(navigation: Navigation, productType: ProductKind, product: object) {
  const t = useSegmentBasedTranslation()
  const dispatch = useDispatch()
  const display = getProductInfo(productType, product, t)
  const { apiIdentifier: identifier, apiIdentifierType: identifierType, shortName, nickname, name } = display
  const { productDetailsInfo, productDetails, clearProductDetails } = useProductDetails(
    productType,
    { identifier, identifierType, shortName, nickname, title: name },
    product,
  )

  const forget = useEffectEvent(() => {
    clearProductDetails()
    dispatch(clearInitTransactions())
    dispatch(clearTransactions())
    dispatch(ClearProductDetails())
    dispatch(loanRepaymentActivityClear())
  })
  useEffect(() => {
    // Whichever way the customer leaves, the next product must not begin with this one's figures.
    return navigation.addListener('beforeRemove', () => forget())
  }, [navigation])

  const details = hasFurtherDetails(productType) ? productDetails : (product as ProductDetails)
  return {
    display,
    details,
    // The list may lack a name, and may know a nickname that the customer has changed since.
    title:
      getProductInfo(productType, { ...details, ...product, ...(details && { nickname: details.nickname }) }, t).name ??
      '',
    loading: productDetailsInfo.loading,
    error: productDetailsInfo.error,
  }
}
