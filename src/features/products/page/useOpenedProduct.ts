import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import type { Navigation } from '@/core/navigation/screenProps'
import { listedDetails } from '../shared/listedDetails'
import { getProductInfo } from '../shared/productInfo'
import type { ProductDetails } from '../shared/types'
import { clearInitTransactions, ClearProductDetails, clearTransactions, loanRepaymentActivityClear } from '../state'
import { hasFurtherDetails } from './productInformation'
import { useProductDetails } from './useProductDetails'

const balancesOf = ({ availableBalance, currentBalance, outstandingBalance, totalOutstanding }: ProductDetails) =>
  [availableBalance, currentBalance, outstandingBalance, totalOutstanding].join()

/** Counts how often a value has changed since it was first defined. */
function useChanges(value: unknown) {
  const [last, setLast] = useState(value)
  const [changes, setChanges] = useState(0)
  if (value !== last) {
    setLast(value)
    if (last !== undefined) setChanges(changes + 1)
  }
  return changes
}

/**
 * Fetches the details of the product that a page shows, and clears them when the page closes. Until they arrive, the
 * page shows the data of the list.
 */
export function useOpenedProduct(navigation: Navigation, productType: ProductKind, product: object) {
  const t = useSegmentBasedTranslation()
  const dispatch = useDispatch()
  const display = getProductInfo(productType, product, t)
  const { apiIdentifier: identifier, apiIdentifierType: identifierType, shortName, nickname, name } = display
  const { productDetailsInfo, isGone, productDetails, clearProductDetails } = useProductDetails(
    productType,
    { identifier, identifierType, shortName, nickname, title: name },
    product,
  )

  const clearAll = useEffectEvent(() => {
    clearProductDetails()
    dispatch(clearInitTransactions())
    dispatch(clearTransactions())
    dispatch(ClearProductDetails())
    dispatch(loanRepaymentActivityClear())
  })
  useEffect(() => {
    // On any way out, so that the next product doesn't start with these figures.
    return navigation.addListener('beforeRemove', () => clearAll())
  }, [navigation])

  const details = hasFurtherDetails(productType) ? productDetails : (product as ProductDetails)
  const known = details ?? listedDetails(productType, product)
  return {
    /** The customer no longer has the product. */
    isGone,
    /** All details, once they are loaded. */
    details,
    /** The details, or the list's data until they are loaded. */
    known,
    isInactive: getProductInfo(productType, known, t).inActiveStatus,
    /** A changed balance means a new transaction. */
    balanceChanges: useChanges(details && balancesOf(details)),
    // The name may be missing in the list, and its nickname may be outdated.
    title:
      getProductInfo(productType, { ...details, ...product, ...(details && { nickname: details.nickname }) }, t).name ??
      '',
    loading: productDetailsInfo.loading,
    error: productDetailsInfo.error,
    retry: productDetailsInfo.retry,
  }
}
