import {
  NAVIGATOR_INSURANCE_ONBOARDING,
  ROUTE_INSURANCE_MARKETPLACE,
  ROUTE_INSURANCE_MARKETPLACE_CHILDEDU,
  ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS,
  ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  ROUTE_MARKETPLACE_PRODUCT_FEATURES,
  ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE,
  ROUTE_MULTI_INSURANCE_MARKETPLACE,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { InsuranceProduct } from '../common/constants'

/** The insurance home, and the marketplace that it leads to. */
export const insuranceMarketplaceRoutes = journey('signedIn', () => import('./InsuranceMarketplaceStack'), {
  [NAVIGATOR_INSURANCE_ONBOARDING]: ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  [ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW]: screen<{ targetRoute?: string; emptyProductDetails?: object }>({
    entry: ['targetRoute'],
    hub: true,
  }),
  [ROUTE_INSURANCE_MARKETPLACE]: screen({ entry: true, hub: true }),
  [ROUTE_MULTI_INSURANCE_MARKETPLACE]: screen<{ digiTerm?: boolean }>(),
  [ROUTE_MARKETPLACE_PRODUCT_FEATURES]: screen<{ title: string; productType: InsuranceProduct }>(),
  [ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE]: screen<{ title: string }>(),
  [ROUTE_INSURANCE_MARKETPLACE_CHILDEDU]: screen(),
  [ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS]: screen<{ selectedDate: string; selectedTime: string }>(),
})
