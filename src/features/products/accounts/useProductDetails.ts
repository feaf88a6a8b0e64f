import { useDispatch } from 'react-redux'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import type { SelectedProductDetails } from '../shared/types'
import { SetSelectedProductDetails } from '../state'
import { hasFurtherDetails, sourceOf } from './productInformation'

/** What to fetch, and the names by which the page already knows the product. */
type Wanted = Omit<SelectedProductDetails, 'productDetails' | 'productType'> & {
  nickname?: string
  title?: string
  shortName?: string
}

/**
 * Fetches the details of one product and makes it the one that the customer looks at. What is `known` of it already, the
 * number of a card say, the details may not repeat.
 */
export function useProductDetails(productType: ProductKind, wanted: Wanted, known: object = {}) {
  const dispatch = useDispatch()
  const { read, payloadOf } = sourceOf(productType)
  const { nickname: listed = '', title = '', shortName = '', ...identity } = wanted
  const selected = useAppSelector((state) => state.products.productDetails.selectedItem)
  // A payment has the details fetched again; the customer may have changed the nickname since the page opened.
  const nickname =
    (selected?.identifier === wanted.identifier ? selected?.productDetails?.nickname : undefined) ?? listed
  const productDetailsInfo = useRead(read, payloadOf(wanted.identifier ?? '', wanted.identifierType ?? ''), {
    skip: !hasFurtherDetails(productType),
    onSuccess: (details) =>
      dispatch(
        SetSelectedProductDetails({
          ...identity,
          productDetails: { ...known, ...details, nickname, title, shortName },
          productType,
        }),
      ),
  })
  return { productDetailsInfo, clearProductDetails: () => dispatch(read.clear()) }
}
