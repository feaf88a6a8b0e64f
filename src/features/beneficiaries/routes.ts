import type { RouteErrorParams } from '@/core/components/errors/RouteErrorScreen'
import {
  BENE_CREATED_SUCCESS,
  BENE_INTERNATIONAL_DETAILS,
  BENE_NON_VELMORA_DETAILS,
  BENE_VELMORA_DETAILS,
  ERROR,
  ROUTE_INTERNATIONAL_BENE,
  ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL,
  ROUTE_INTERNATIONAL_BENE_DETAIL_FORM,
  ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES,
  ROUTE_NON_AED_UAE,
  ROUTE_NON_AED_UAE_ADD_BENE,
  ROUTE_NON_AED_UAE_ADD_BENE_DETAIL,
  ROUTE_NON_AED_UAE_BENE_DETAIL_FORM,
  ROUTE_NON_VELMORA_UAE,
  ROUTE_NON_VELMORA_UAE_ADD_BENE,
  ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL,
  ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM,
  ROUTE_QR_BENE,
  ROUTE_QR_BENE_ADD_BENE_DETAIL,
  ROUTE_QR_BENE_DETAIL_FORM,
  ROUTE_WITHIN_VELMORA,
  ROUTE_WITHIN_VELMORA_ADD_BENE,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { BankStepParams, DetailFormParams } from './add/kinds'
import type { BeneficiaryFilterTypes, BeneficiaryKind } from './beneficiaryEnums'
import type { Beneficiary, CountryRules } from './vocabulary'

export type DetailParams = { beneficiary: Beneficiary; filterKey?: BeneficiaryFilterTypes }

/** The list of those who are paid by transfer, their pages, and the five ways of adding one. */
export const beneficiaryRoutes = journey('signedIn', () => import('./BeneficiariesStack'), {
  [ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES]: screen<{
    isBeneDeletedSuccessfully?: boolean
    /** Opens with the choice of kinds. */
    addBeneficiary?: boolean
  }>({ entry: true, hub: true }),
  [BENE_VELMORA_DETAILS]: screen<DetailParams>(),
  [BENE_NON_VELMORA_DETAILS]: screen<DetailParams>(),
  [BENE_INTERNATIONAL_DETAILS]: screen<DetailParams>(),
  [ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN]: screen<{
    beneficiaryDetails: Beneficiary
    toastMessage?: string
  }>(),

  [ROUTE_WITHIN_VELMORA]: ROUTE_WITHIN_VELMORA_ADD_BENE,
  [ROUTE_WITHIN_VELMORA_ADD_BENE]: screen(),

  [ROUTE_NON_VELMORA_UAE]: ROUTE_NON_VELMORA_UAE_ADD_BENE,
  [ROUTE_NON_VELMORA_UAE_ADD_BENE]: screen(),
  [ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [ROUTE_NON_AED_UAE]: ROUTE_NON_AED_UAE_ADD_BENE,
  [ROUTE_NON_AED_UAE_ADD_BENE]: screen(),
  [ROUTE_NON_AED_UAE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [ROUTE_NON_AED_UAE_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [ROUTE_INTERNATIONAL_BENE]: screen<{ selectedCountry?: CountryRules }>(),
  [ROUTE_INTERNATIONAL_BENE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [ROUTE_INTERNATIONAL_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [ROUTE_QR_BENE]: screen<{ selectedCountry?: CountryRules }>(),
  [ROUTE_QR_BENE_ADD_BENE_DETAIL]: screen<BankStepParams>(),
  [ROUTE_QR_BENE_DETAIL_FORM]: screen<DetailFormParams>(),

  [BENE_CREATED_SUCCESS]: screen<{ beneficiary: Beneficiary; kind: BeneficiaryKind }>(),
  [ERROR]: screen<RouteErrorParams>({ shared: true }),
})
