import './texts'
import '../shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { homeInsuranceRoutes } from './routes'
import HomeBenefitsScreen from './screens/HomeBenefitsScreen'
import HomeContentItemsScreen from './screens/HomeContentItemsScreen'
import HomeContentValueScreen from './screens/HomeContentValueScreen'
import HomeCoverOptionScreen from './screens/HomeCoverOptionScreen'
import HomeCustomerDetailsScreen from './screens/HomeCustomerDetailsScreen'
import HomeExtraCoverageScreen from './screens/HomeExtraCoverageScreen'
import HomeJourneySelectionScreen from './screens/HomeJourneySelectionScreen'
import HomeMortgageScreen from './screens/HomeMortgageScreen'
import HomeOwnershipScreen from './screens/HomeOwnershipScreen'
import HomePaymentSummaryScreen from './screens/HomePaymentSummaryScreen'
import HomePropertyAddressScreen from './screens/HomePropertyAddressScreen'
import HomePropertyTypeScreen from './screens/HomePropertyTypeScreen'
import HomeQuotationScreen from './screens/HomeQuotationScreen'
import HomeResidencyStatusScreen from './screens/HomeResidencyStatusScreen'
import HomeRetrieveQuoteScreen from './screens/HomeRetrieveQuoteScreen'
import HomeRetrievedQuoteScreen from './screens/HomeRetrievedQuoteScreen'
import HomeStructureValueScreen from './screens/HomeStructureValueScreen'
import PersonalBelongingItemsScreen from './screens/PersonalBelongingItemsScreen'
import PersonalBelongingsValueScreen from './screens/PersonalBelongingsValueScreen'

export default stack(homeInsuranceRoutes, {
  [names.ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_SELECTION]: HomeJourneySelectionScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE]: HomeRetrieveQuoteScreen,
  [names.ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE]: HomeRetrievedQuoteScreen,
  [names.ROUTE_INSURANCE_HOME_CONTENT_BENEFITS]: HomeBenefitsScreen,
  [names.ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL]: HomeOwnershipScreen,
  [names.ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE]: HomeMortgageScreen,
  [names.ROUTE_INSURANCE_HOME_RESIDENCY_STATUS]: HomeResidencyStatusScreen,
  [names.ROUTE_INSURANCE_HOME_PROPERTY_TYPE]: HomePropertyTypeScreen,
  [names.ROUTE_INSURANCE_HOME_COVER_OPTION]: HomeCoverOptionScreen,
  [names.ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS]: HomePropertyAddressScreen,
  [names.ROUTE_INSURANCE_HOME_STRUCTURE_BUILDING_DETAIL]: HomeStructureValueScreen,
  [names.ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT]: HomeContentValueScreen,
  [names.ROUTE_INSURANCE_HOME_SINGLE_CONTENT]: HomeContentItemsScreen,
  [names.ROUTE_INSURANCE_HOME_PERSONAL_BELONG_VALUE]: PersonalBelongingsValueScreen,
  [names.ROUTE_INSURANCE_HOME_PERSONAL_BELONG_DESCRIPTION]: PersonalBelongingItemsScreen,
  [names.ROUTE_INSURANCE_HOME_QUOTATION]: HomeQuotationScreen,
  [names.ROUTE_INSURANCE_HOME_EXTRA_COVERAGE]: HomeExtraCoverageScreen,
  [names.ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS]: HomeCustomerDetailsScreen,
  [names.ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY]: HomePaymentSummaryScreen,
})
