import type { RouteErrorParams } from '@/core/components/errors/RouteErrorScreen'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { BankStepParams, DetailFormParams } from './add/kinds'
import type { BeneficiaryFilterTypes, BeneficiaryKind } from './shared/beneficiaryEnums'
import type { Beneficiary, CountryRules } from './shared/vocabulary'

export type DetailParams = { beneficiary: Beneficiary; filterKey?: BeneficiaryFilterTypes }

/** The list of beneficiaries for transfers, their pages, and the five journeys that add one. */
export const beneficiaryRoutes = journey('signedIn', () => import('./BeneficiariesStack'), {
  [names.ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES]: screen<{
    isBeneDeletedSuccessfully?: boolean
    /** The initial filter. */
    filterKey?: BeneficiaryFilterTypes
    /** Opens the choice of kinds for adding a beneficiary. */
    addBeneficiary?: boolean
  }>({ entry: true, needs: ActionKeys.MONEYTRANSFERS_VIEW, hub: true }),
  [names.BENE_VELMORA_DETAILS]: screen<DetailParams>(),
  [names.BENE_NON_VELMORA_DETAILS]: screen<DetailParams>(),
  [names.BENE_INTERNATIONAL_DETAILS]: screen<DetailParams>(),
  [names.ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN]: screen<{
    beneficiaryDetails: Beneficiary
    toastMessage?: string
  }>(),

  [names.ROUTE_WITHIN_VELMORA]: names.ROUTE_WITHIN_VELMORA_ADD_BENE,
  [names.ROUTE_WITHIN_VELMORA_ADD_BENE]: screen(),

  [names.ROUTE_NON_VELMORA_UAE]: names.ROUTE_NON_VELMORA_UAE_ADD_BENE,
  [names.ROUTE_NON_VELMORA_UAE_ADD_BENE]: screen(),
  [names.ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [names.ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [names.ROUTE_NON_AED_UAE]: names.ROUTE_NON_AED_UAE_ADD_BENE,
  [names.ROUTE_NON_AED_UAE_ADD_BENE]: screen(),
  [names.ROUTE_NON_AED_UAE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [names.ROUTE_NON_AED_UAE_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [names.ROUTE_INTERNATIONAL_BENE]: screen<{ selectedCountry?: CountryRules }>(),
  [names.ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [names.ROUTE_INTERNATIONAL_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [names.ROUTE_QR_BENE]: screen<{ selectedCountry?: CountryRules }>(),
  [names.ROUTE_QR_BENE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [names.ROUTE_QR_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [names.BENE_CREATED_SUCCESS]: screen<{ beneficiary: Beneficiary; kind: BeneficiaryKind }>(),
  [names.ERROR]: screen<RouteErrorParams>({ shared: true }),
})
