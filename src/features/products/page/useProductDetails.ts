import { useIsFocused } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useFreshRead } from '@/core/state/useFreshRead'
import { useLast } from '@/core/state/useLast'
import type { ProductDetails, SelectedProductDetails } from '../shared/types'
import { SetSelectedProductDetails } from '../state'
import { hasFurtherDetails, sourceOf } from './productInformation'

/** What to fetch, and the names by which the page already knows the product. */
type Wanted = Omit<SelectedProductDetails, 'productDetails' | 'productType'> & {
  nickname?: string
  title?: string
  shortName?: string
}

/**
 * Fetches the details of one product and, whenever the customer is on its page, makes it the one that the screens behind
 * the page are about. What is `known` of it already, the number of a card say, the details may not repeat.
 */
export function useProductDetails(productType: ProductKind, wanted: Wanted, known: object = {}) {
  const dispatch = useDispatch()
  const isInFront = useIsFocused()
  const { read, payloadOf } = sourceOf(productType)
  const { nickname: listed = '', title = '', shortName = '', ...identity } = wanted
  const selected = useAppSelector((state) => state.products.productDetails.selectedItem)
  const isSelected = selected?.identifier === wanted.identifier
  // The customer may have changed the nickname since the page opened.
  const last = useLast(isSelected ? selected : null)
  const nickname = (last?.identifier === wanted.identifier ? last?.productDetails?.nickname : undefined) ?? listed

  const complete = (details: ProductDetails) => ({ ...known, ...details, nickname, title, shortName })
  const select = (details: ProductDetails = {}) =>
    dispatch(SetSelectedProductDetails({ ...identity, productDetails: complete(details), productType }))
  // A card may have paid in a shop meanwhile.
  const productDetailsInfo = useFreshRead(read, payloadOf(wanted.identifier ?? '', wanted.identifierType ?? ''), {
    skip: !hasFurtherDetails(productType),
    // A payment has the details fetched again, also beneath the page of another product.
    onSuccess: (details) => (isInFront || isSelected) && select(details),
  })
  // A failed question takes nothing away that was known.
  const response = useLast(productDetailsInfo.response)
  useOnFocus(() => select(response ?? undefined))

  return {
    productDetailsInfo,
    productDetails: response ? complete(response) : undefined,
    clearProductDetails: () => dispatch(read.clear()),
  }
}
