import {
  ROUTE_INSURANCE_HOME_CONTENT_BENEFITS,
  ROUTE_INSURANCE_HOME_COVER_OPTION,
  ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_HOME_EXTRA_COVERAGE,
  ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL,
  ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY,
  ROUTE_INSURANCE_HOME_PERSONAL_BELONG_DESCRIPTION,
  ROUTE_INSURANCE_HOME_PERSONAL_BELONG_VALUE,
  ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS,
  ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE,
  ROUTE_INSURANCE_HOME_PROPERTY_TYPE,
  ROUTE_INSURANCE_HOME_QUOTATION,
  ROUTE_INSURANCE_HOME_RESIDENCY_STATUS,
  ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE,
  ROUTE_INSURANCE_HOME_SINGLE_CONTENT,
  ROUTE_INSURANCE_HOME_STRUCTURE_BUILDING_DETAIL,
  ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT,
  ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_SELECTION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { homeInsuranceRoutes } from './routes'
import {
  HomeBenefitsScreen,
  HomeJourneySelectionScreen,
  HomeRetrievedQuoteScreen,
  HomeRetrieveQuoteScreen,
} from './screens/entryScreens'
import {
  HomeCoverOptionScreen,
  HomeMortgageScreen,
  HomeOwnershipScreen,
  HomePropertyAddressScreen,
  HomePropertyTypeScreen,
  HomeResidencyStatusScreen,
} from './screens/propertyScreens'
import {
  HomeCustomerDetailsScreen,
  HomeExtraCoverageScreen,
  HomePaymentSummaryScreen,
  HomeQuotationScreen,
} from './screens/quotationScreens'
import {
  HomeContentItemsScreen,
  HomeContentValueScreen,
  HomeStructureValueScreen,
  PersonalBelongingItemsScreen,
  PersonalBelongingsValueScreen,
} from './screens/valueScreens'

export default stack(homeInsuranceRoutes, {
  [ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_SELECTION]: HomeJourneySelectionScreen,
  [ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE]: HomeRetrieveQuoteScreen,
  [ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE]: HomeRetrievedQuoteScreen,
  [ROUTE_INSURANCE_HOME_CONTENT_BENEFITS]: HomeBenefitsScreen,
  [ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL]: HomeOwnershipScreen,
  [ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE]: HomeMortgageScreen,
  [ROUTE_INSURANCE_HOME_RESIDENCY_STATUS]: HomeResidencyStatusScreen,
  [ROUTE_INSURANCE_HOME_PROPERTY_TYPE]: HomePropertyTypeScreen,
  [ROUTE_INSURANCE_HOME_COVER_OPTION]: HomeCoverOptionScreen,
  [ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS]: HomePropertyAddressScreen,
  [ROUTE_INSURANCE_HOME_STRUCTURE_BUILDING_DETAIL]: HomeStructureValueScreen,
  [ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT]: HomeContentValueScreen,
  [ROUTE_INSURANCE_HOME_SINGLE_CONTENT]: HomeContentItemsScreen,
  [ROUTE_INSURANCE_HOME_PERSONAL_BELONG_VALUE]: PersonalBelongingsValueScreen,
  [ROUTE_INSURANCE_HOME_PERSONAL_BELONG_DESCRIPTION]: PersonalBelongingItemsScreen,
  [ROUTE_INSURANCE_HOME_QUOTATION]: HomeQuotationScreen,
  [ROUTE_INSURANCE_HOME_EXTRA_COVERAGE]: HomeExtraCoverageScreen,
  [ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS]: HomeCustomerDetailsScreen,
  [ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY]: HomePaymentSummaryScreen,
})
