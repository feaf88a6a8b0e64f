import {
  ROUTE_ADD_ACCOUNT_DETAILS,
  ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN,
  ROUTE_CONFIRM_BANK_DETAILS,
  ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS,
  ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST,
  ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS,
  ROUTE_MONEY_TRANSFER_ENTER_IBAN_SCREEN,
  ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { BankStepParams, DetailFormParams } from '../add/kinds'
import type { BENEFICIARY_TYPE, Beneficiary, CountryRules } from '../vocabulary'

type InCurrency = { selectedCurrency?: string }

/** The older ways of adding a beneficiary: from an IBAN in the UAE, and from a country's list of fields. */
export const formDrivenBeneficiaryRoutes = journey('signedIn', () => import('./FormDrivenStack'), {
  [ROUTE_MONEY_TRANSFER_ENTER_IBAN_SCREEN]: screen({ entry: true }),
  [ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN]: screen<{ beneficiaryDetails?: Partial<Beneficiary> }>(),
  [ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN]: screen<{ beneficiaryDetails?: Partial<Beneficiary> }>(),

  [ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST]: screen<{ beneficiaryType?: BENEFICIARY_TYPE }>({ entry: true }),
  [ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS]: screen<{
    beneficiaryType: BENEFICIARY_TYPE
    selectedCountry: CountryRules
  }>(),
  [ROUTE_CONFIRM_BANK_DETAILS]: screen<BankStepParams & InCurrency>(),
  [ROUTE_ADD_ACCOUNT_DETAILS]: screen<DetailFormParams & InCurrency>(),

  [ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS]: screen<{ beneficiaryData: Beneficiary; isQuickRemit?: boolean }>(),
})
