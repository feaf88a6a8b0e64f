import type { UnknownAction } from 'redux'
import type { Translate } from '@/core/i18n/textKeys'
import {
  ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION,
  ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT,
  ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS,
  ROUTE_CASA_ONBOARDING_CREATE_USERNAME,
  ROUTE_CASA_ONBOARDING_EID_VERIFICATION,
  ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS,
  ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO,
  ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE,
  ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST,
  ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION,
  ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import { daysUntil } from '@/core/utils/dates'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import { AccountTypes, ProductTypes } from '../shared/casaConstants'
import { setAppointmentDateTime } from './appointment/state'
import {
  setAccountCreatedInfo,
  setCountryOfBirth,
  setEidDetails,
  setSelectedProductCode,
  setSelectedProductDetails,
} from './customerRecord'
import { employmentOf, isEmployed, validateInputs } from './employment/employmentRules'
import { setEmploymentDetails } from './employment/state'
import {
  getProductCodeLabel,
  getProductSelectedFromProductCode,
  getThemeToApplyAsPerProduct,
  OzaProducts,
} from './product/productSelectionHelpers'
import type { SavedApplication } from './savedApplication'
import { restoreTaxDetails } from './tax/taxDetails'
import { createSowData } from './wealth/sowRules'
import { setSowDetails } from './wealth/state'

/** Account types that don't need an income from work. */
const savingsAccounts: unknown[] = [AccountTypes.SAVINGS_ACCOUNT, OzaProducts.OZA_SAVINGS]

type Resumed = { actions: UnknownAction[]; routes: FreeRoute[]; theme?: string }

/** The actions that restore a saved application, its theme, and the screens of its completed steps. */
export function resumeApplication(t: Translate, saved: SavedApplication, isOzaApp: boolean): Resumed {
  const employment = employmentOf(saved.employmentDetailsDto)
  const { isGoldEligible } = validateInputs(employment.businessType, employment, isOzaApp)
  const actions: UnknownAction[] = [setEmploymentDetails({ ...employment, isGoldEligible })]
  const routes: FreeRoute[] = [ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO, ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS]
  if (employment.businessType === EmploymentTypeValues.SELF_EMPLOYED)
    routes.push(ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS)

  const { selectedProdCode = '', ocrPropertiesDto, wealthInfo, taxDetailsDto, accountCreated, appointment } = saved
  const { isGold, productType, accountType } = getProductSelectedFromProductCode(selectedProdCode)
  if (productType === ProductTypes.NONE) return { actions, routes }
  const { productLabel } = getProductCodeLabel(isGold, productType, accountType)
  actions.push(
    setSelectedProductDetails({ productLabel, productType, accountType }),
    setSelectedProductCode(selectedProdCode),
  )
  routes.push(ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION)
  // The customer may have changed their employment since, and no longer qualify. They choose an account again.
  const isOffered =
    (isGoldEligible || !isGold) && (isEmployed(employment.businessType) || savingsAccounts.includes(accountType))
  const goOnTo = (...steps: FreeRoute[]) => isOffered && routes.push(...steps)
  const theme = productType === ProductTypes.OZA ? undefined : getThemeToApplyAsPerProduct(isGoldEligible, productType)
  if (theme) goOnTo(ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION)

  if (!ocrPropertiesDto) return { actions, routes, theme }
  // Not the one from the tax step: that may belong to an earlier Emirates ID than the one photographed since.
  const { countryOfBirth = '' } = saved
  actions.push(setEidDetails(ocrPropertiesDto), setCountryOfBirth(countryOfBirth))
  const hasExpired = daysUntil(ocrPropertiesDto.expiry_date) < 0
  goOnTo(hasExpired ? ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE : ROUTE_CASA_ONBOARDING_EID_VERIFICATION)
  if (wealthInfo) actions.push(setSowDetails(createSowData(t, wealthInfo)))
  if (taxDetailsDto) actions.push(...restoreTaxDetails(t, employment.businessType, taxDetailsDto))
  // The tax declaration needs the country of birth, which only the Emirates ID step asks for.
  if (wealthInfo && countryOfBirth && !hasExpired) {
    goOnTo(ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH)
    if (wealthInfo.netWealthList?.length) goOnTo(ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST)
  }

  if (!accountCreated) return { actions, routes, theme }
  // The account exists, so no earlier step may be repeated.
  actions.push(setAccountCreatedInfo(accountCreated), setAppointmentDateTime(appointment ?? {}))
  const next = appointment ? ROUTE_CASA_ONBOARDING_CREATE_USERNAME : ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT
  return { actions, routes: [next], theme }
}
