import {
  ROUTE_INSURANCE_MARKETPLACE,
  ROUTE_INSURANCE_MARKETPLACE_CHILDEDU,
  ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS,
  ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  ROUTE_MARKETPLACE_PRODUCT_FEATURES,
  ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE,
  ROUTE_MULTI_INSURANCE_MARKETPLACE,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { insuranceMarketplaceRoutes } from './routes'
import { InsuranceEntryScreen } from './screens/InsuranceEntryScreen'
import { InsuranceMarketplaceScreen } from './screens/InsuranceMarketplaceScreen'
import {
  ChildEducationComingSoonScreen,
  MarketplaceHelpSuccessScreen,
  MarketplaceProductFeaturesScreen,
  MultiInsuranceScreen,
  ProductIneligibleScreen,
} from './screens/smallScreens'

export default stack(insuranceMarketplaceRoutes, {
  [ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW]: InsuranceEntryScreen,
  [ROUTE_INSURANCE_MARKETPLACE]: InsuranceMarketplaceScreen,
  [ROUTE_MULTI_INSURANCE_MARKETPLACE]: MultiInsuranceScreen,
  [ROUTE_MARKETPLACE_PRODUCT_FEATURES]: MarketplaceProductFeaturesScreen,
  [ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE]: ProductIneligibleScreen,
  [ROUTE_INSURANCE_MARKETPLACE_CHILDEDU]: ChildEducationComingSoonScreen,
  [ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS]: MarketplaceHelpSuccessScreen,
})
