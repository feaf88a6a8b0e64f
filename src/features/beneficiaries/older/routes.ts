import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { BankStepParams, DetailFormParams } from '../add/kinds'
import type { Beneficiary, BENEFICIARY_TYPE, CountryRules } from '../shared/vocabulary'

type InCurrency = { selectedCurrency?: string }

/**
 * The older journeys for adding a beneficiary: by an IBAN in the UAE, and by a form that the country's rules define.
 */
export const formDrivenBeneficiaryRoutes = journey('signedIn', () => import('./FormDrivenStack'), {
  [names.ROUTE_MONEY_TRANSFER_ENTER_IBAN_SCREEN]: screen({
    entry: true,
    needs: [ActionKeys.BENEFICIARY_ADD, ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD],
  }),
  [names.ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN]: screen<{ beneficiaryDetails?: Partial<Beneficiary> }>(),
  [names.ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN]: screen<{ beneficiaryDetails?: Partial<Beneficiary> }>(),

  [names.ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST]: screen<{ beneficiaryType?: BENEFICIARY_TYPE }>({
    entry: true,
    needs: [ActionKeys.BENEFICIARY_ADD, ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD],
  }),
  [names.ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS]: screen<{
    beneficiaryType: BENEFICIARY_TYPE
    selectedCountry: CountryRules
  }>(),
  [names.ROUTE_CONFIRM_BANK_DETAILS]: screen<BankStepParams & InCurrency>(),
  [names.ROUTE_ADD_ACCOUNT_DETAILS]: screen<DetailFormParams & InCurrency>(),

  [names.ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS]: screen<{ beneficiaryData: Beneficiary; isQuickRemit?: boolean }>(),
})
