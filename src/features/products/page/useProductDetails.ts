import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useFreshRead } from '@/core/state/useFreshRead'
import { useLast } from '@/core/state/useLast'
import { hasEnded } from '../shared/hasEnded'
import { listedDetails } from '../shared/listedDetails'
import type { ProductDetails, SelectedProductDetails } from '../shared/types'
import { SetSelectedProductDetails } from '../state'
import { hasFurtherDetails, sourceOf } from './productInformation'

/** What to fetch, and the product's names from the list. */
type Wanted = Omit<SelectedProductDetails, 'productDetails' | 'productType'> & {
  nickname?: string
  title?: string
  shortName?: string
}

/**
 * Fetches a product's details and, while its page is focused, selects it for the screens that open from there. `known`
 * adds fields that the details may lack, e.g. a card's number.
 */
export function useProductDetails(productType: ProductKind, wanted: Wanted, known: object = {}) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { read, payloadOf } = sourceOf(productType)
  const { nickname: listed = '', title = '', shortName = '', ...identity } = wanted
  const selected = useAppSelector((state) => state.products.productDetails.selectedItem)
  const isSelected = selected?.identifier === wanted.identifier
  // The customer may have changed the nickname since the page opened.
  const last = useLast(isSelected ? selected : null)
  const nickname = (last?.identifier === wanted.identifier ? last?.productDetails?.nickname : undefined) ?? listed

  const complete = (details: ProductDetails) => ({
    ...listedDetails(productType, { ...known, ...details }),
    nickname,
    title,
    shortName,
  })
  const select = (details: ProductDetails = {}) =>
    dispatch(SetSelectedProductDetails({ ...identity, productDetails: complete(details), productType }))
  const [isGone, setIsGone] = useState(false)
  // A card may have been used in a shop meanwhile.
  const productDetailsInfo = useFreshRead(read, payloadOf(wanted.identifier ?? '', wanted.identifierType ?? ''), {
    skip: !hasFurtherDetails(productType),
    // A payment refetches the details, even while another product's page covers this one.
    onSuccess: (details) => (isFocused || isSelected) && select(details),
    onError: (error) => hasEnded(dispatch, error, productType, wanted.identifier).then(setIsGone),
  })
  // Keeps the last details if a refetch fails.
  const response = useLast(productDetailsInfo.response)
  useOnFocus(() => select(response ?? undefined))

  return {
    productDetailsInfo,
    isGone,
    productDetails: response ? complete(response) : undefined,
    clearProductDetails: () => dispatch(read.clear()),
  }
}
