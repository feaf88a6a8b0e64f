import type { ChosenPlace } from '@/core/maps/PlaceSearchPage'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { ErrorPageParams } from './errors/getCommonError'
import type { CountryListParams, SearchTextParams, TypeListParams } from './lists/listParams'
import type { AccountChoice } from './product/productSelectionHelpers'
import type { UploadType } from './identity/state'
import type { TaxEntry } from './tax/state'
import type { CountryEntry } from '@/features/applicant/countries'
import type { WealthInfoType } from '@/features/applicant/wealth/wealth'

/** The opening of a first account. */
export const accountOpeningRoutes = journey('beforeSignIn', () => import('./AccountOpeningStack'), {
  [names.ROUTE_CASA_ONBOARDING_CAROUSAL]: screen({ entry: true, needs: null }),
  [names.ROUTE_CASA_ONBOARDING_CONTACT_INFO]: screen(),
  [names.ROUTE_CASA_LOGIN_OTP]: screen(),
  [names.ROUTE_CASA_LOGIN_EMAIL_OTP]: screen(),
  [names.ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO]: screen(),
  [names.ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS]: screen(),
  [names.ROUTE_CASA_ONBOARDING_MONTHLY_OTHER_INCOME]: screen(),
  [names.ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS]: screen(),
  [names.ROUTE_CASA_ONBOARDING_NO_EMPLOYMENT_DETAILS]: screen(),
  [names.ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION]: screen(),
  [names.ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION]: screen<Partial<AccountChoice>>(),
  [names.ROUTE_CASA_ONBOARDING_EARLY_BIRD_CASHBACK]: screen(),
  [names.ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE]: screen<{ uploadType?: UploadType }>(),
  [names.ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE_PP]: screen(),
  [names.ROUTE_CASA_ONBOARDING_EID_VERIFICATION]: screen(),
  [names.ROUTE_CASA_ONBOARDING_EID_EDIT]: screen(),
  [names.ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH]: screen(),
  [names.ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN]: screen<{ wealthItem: WealthInfoType }>(),
  [names.ROUTE_CASA_ONBOARDING_SOW_RS_PROPERTY_LIST]: screen(),
  [names.ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO]: screen<{ wealthItem: { key: WealthInfoType } }>(),
  [names.ROUTE_CASA_ONBOARDING_SOW_RS_INFO_FORM]: screen(),
  [names.ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM]: screen<{ wealthItem?: WealthInfoType }>(),
  [names.ROUTE_CASA_ONBOARDING_SOW_OT_INFO_FORM]: screen(),
  [names.ROUTE_CASA_ONBOARDING_SOW_ASSEST_DETAILS]: screen(),
  [names.ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST]: screen(),
  [names.ROUTE_CASA_ONBOARDING_NET_WEALTH_FORM]: screen(),
  [names.ROUTE_CASA_ONBOARDING_DEBIT_CARD]: screen(),
  [names.ROUTE_CASA_ONBOARDING_FATCA_DECLARATION]: screen(),
  [names.ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX]: screen(),
  [names.ROUTE_CASA_ONBOARDING_TAX_RESIDENT]: screen<{ initTaxResidentInfo?: TaxEntry }>(),
  [names.ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST]: screen(),
  [names.ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE]: screen<{ initCountry?: CountryEntry }>(),
  [names.ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST]: screen(),
  [names.ROUTE_CASA_ONBOARDING_DELIVERY_DETAILS]: screen(),
  [names.ROUTE_CASA_ONBOARDING_FIND_LANDMARK]: screen<{
    title?: string
    onLandMarkSelected?: (landmark: ChosenPlace) => void
  }>(),
  [names.ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT]: screen(),
  [names.ROUTE_CASA_ONBOARDING_CREATE_USERNAME]: screen(),
  [names.ROUTE_CASA_ONBOARDING_CREATE_PASSWORD]: screen(),
  [names.ROUTE_CASA_ONBOARDING_SUCCESS]: screen(),
  [names.ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE]: screen<TypeListParams>(),
  [names.ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY]: screen<CountryListParams>(),
  [names.ROUTE_CASA_ONBOARDING_SELECTION_API]: screen<SearchTextParams>(),
  [names.ROUTE_CASA_ONBOARDING_ERROR]: screen<ErrorPageParams>(),
  [names.ROUTE_CASA_ONBOARDING_PURPOSE_OF_ACCOUNT_OPENING]: names.ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX,
})
