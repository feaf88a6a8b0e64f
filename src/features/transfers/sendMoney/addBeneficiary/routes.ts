import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Beneficiary, CountryRules } from '@/features/beneficiaries/shared/vocabulary'
import type { Draft } from './payload'

type Outcome = { submissionData: Beneficiary; wasModified: boolean } | { errorCode?: string | null }

/** Adds or changes a beneficiary while the transfer's form stays open. */
export const transferBeneficiaryRoutes = journey('signedIn', () => import('./AddBeneficiaryStack'), {
  /** Without `callBack`, it is the journey's first step. */
  [names.ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION]: screen<{ callBack?: (countryCode: string) => void }>(),
  /** Prefilled from `beneficiary`. If that has an `id`, it is changed instead of added. */
  [names.ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING]: screen<{ beneficiary?: Draft; fromJourney?: string }>(),
  [names.ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN]: screen<{
    beneficiary: Draft
    country: CountryRules
    hasTitle?: boolean
  }>(),
  [names.ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN]: screen<{ beneficiary: Draft }>(),
  [names.ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS]: screen<Outcome>(),
})
