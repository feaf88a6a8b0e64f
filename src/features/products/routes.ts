import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ProductKind } from '@/core/components/products/productTypes'
import type { CardProduct } from './holdings/types'
import type { ChargesData } from './charges/components/UncollectedChargesTile'

/** The product lists, each product's page, and the pages that open from it. */
export const productRoutes = journey('signedIn', () => import('./ProductsStack'), {
  [names.ROUTE_PRODUCT_LIST_VIEW]: screen<{
    productSelectedInfo?: { color?: string; type: ProductKind; productKey?: string }
  }>({ entry: true, needs: null, hub: true }),
  [names.ROUTE_PRODUCT_INFO_VIEW]: screen<{
    productDetails?: { insuranceType?: string }
    productType: ProductKind
    productSubType?: string
  }>({ hub: true }),
  [names.ROUTE_CARD_INFO_VIEW]: screen<{
    productDetails?: Partial<CardProduct>
    productType?: ProductKind
    productSubType?: string
  }>({ hub: true, needs: ActionKeys.CARDS_VIEW }),
  [names.ROUTE_PRODUCT_INFO_DETAIL_VIEW]: screen<{
    productDetails?: { productSubType?: string }
    nicknameUpdated?: boolean
  }>({ hub: true }),
  [names.ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE]: screen(),
  [names.ROUTE_LOAN_REPAYMENT_ACTIVITY]: screen<{ title?: string }>(),
  [names.ROUTE_AMORTIZATION_DETAIL_VIEW]: screen<{ productDetails: { loanAccNo?: string } }>(),
  [names.ROUTE_DASH_UNCOLLECTED_CHARGES]: screen<{ data?: ChargesData }>(),
})
