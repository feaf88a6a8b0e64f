import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { InsuranceProduct } from '../shared/constants'

/** The insurance home, and the marketplace that it leads to. */
export const insuranceMarketplaceRoutes = journey('signedIn', () => import('./InsuranceMarketplaceStack'), {
  [names.NAVIGATOR_INSURANCE_ONBOARDING]: names.ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  [names.ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW]: screen<{ targetRoute?: string }>({
    entry: ['targetRoute'],
    needs: ActionKeys.INSURANCE_APPLY,
    hub: true,
  }),
  [names.ROUTE_INSURANCE_MARKETPLACE]: screen({ entry: true, needs: ActionKeys.INSURANCE_APPLY, hub: true }),
  [names.ROUTE_MULTI_INSURANCE_MARKETPLACE]: screen<{ digiTerm?: boolean }>(),
  [names.ROUTE_MARKETPLACE_PRODUCT_FEATURES]: screen<{ title: string; productType: InsuranceProduct }>(),
  [names.ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE]: screen<{ title: string }>(),
  [names.ROUTE_INSURANCE_MARKETPLACE_CHILDEDU]: screen(),
  [names.ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS]: screen<{ selectedDate: string; selectedTime: string }>(),
})
