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

/** How often a value has changed since it was first known. */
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
 * Fetches all about the product that a page was opened for, and forgets it when the customer leaves the page. Until it
 * is there the page is drawn from what the list knew.
 */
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
    /** All that the bank tells of the product, once it has. */
    details,
    /** What is known of it by now. */
    known: details ?? listedDetails(productType, product),
    /** A payment or a deal that changes the balance has added a transaction. */
    balanceChanges: useChanges(details && balancesOf(details)),
    // The list may lack a name, and may know a nickname that the customer has changed since.
    title:
      getProductInfo(productType, { ...details, ...product, ...(details && { nickname: details.nickname }) }, t).name ??
      '',
    loading: productDetailsInfo.loading,
    error: productDetailsInfo.error,
    retry: productDetailsInfo.retry,
  }
}
