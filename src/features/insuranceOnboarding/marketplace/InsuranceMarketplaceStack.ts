import './texts'
import '../shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { insuranceMarketplaceRoutes } from './routes'
import ChildEducationComingSoonScreen from './screens/ChildEducationComingSoonScreen'
import InsuranceEntryScreen from './screens/InsuranceEntryScreen'
import InsuranceMarketplaceScreen from './screens/InsuranceMarketplaceScreen'
import MarketplaceHelpSuccessScreen from './screens/MarketplaceHelpSuccessScreen'
import MarketplaceProductFeaturesScreen from './screens/MarketplaceProductFeaturesScreen'
import MultiInsuranceScreen from './screens/MultiInsuranceScreen'
import ProductIneligibleScreen from './screens/ProductIneligibleScreen'

export default stack(insuranceMarketplaceRoutes, {
  [names.ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW]: InsuranceEntryScreen,
  [names.ROUTE_INSURANCE_MARKETPLACE]: InsuranceMarketplaceScreen,
  [names.ROUTE_MULTI_INSURANCE_MARKETPLACE]: MultiInsuranceScreen,
  [names.ROUTE_MARKETPLACE_PRODUCT_FEATURES]: MarketplaceProductFeaturesScreen,
  [names.ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE]: ProductIneligibleScreen,
  [names.ROUTE_INSURANCE_MARKETPLACE_CHILDEDU]: ChildEducationComingSoonScreen,
  [names.ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS]: MarketplaceHelpSuccessScreen,
})
