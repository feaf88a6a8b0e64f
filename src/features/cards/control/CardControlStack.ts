import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardControlRoutes } from './routes'
import CardControlLanding from './screens/CardControlLanding'
import CardControlList from './screens/CardControlList'
import CardFaqScreen from './screens/CardFaqScreen'
import DebitCardControlList from './screens/DebitCardControlList'
import LimitControl from './screens/LimitControl'
import MerchantControl from './screens/MerchantControl'
import SelectContinentBlockList from './screens/SelectContinentBlockList'
import SelectCountryBlockList from './screens/SelectCountryBlockList'

export default stack(cardControlRoutes, {
  [names.ROUTE_CARD_CONTROL_LIST]: CardControlList,
  [names.ROUTE_DEBIT_CARD_CONTROL_LIST]: DebitCardControlList,
  [names.ROUTE_CARD_CONTROL]: CardControlLanding,
  [names.ROUTE_CARD_LIMIT_CONTROL]: LimitControl,
  [names.ROUTE_CARD_MERCHANT_CONTROL]: MerchantControl,
  [names.ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST]: SelectContinentBlockList,
  [names.ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST]: SelectCountryBlockList,
  [names.ROUTE_CARD_FAQ]: CardFaqScreen,
})
