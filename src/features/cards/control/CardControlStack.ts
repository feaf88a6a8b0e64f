import {
  ROUTE_CARD_CONTROL,
  ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST,
  ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST,
  ROUTE_CARD_CONTROL_LIST,
  ROUTE_CARD_FAQ,
  ROUTE_CARD_LIMIT_CONTROL,
  ROUTE_CARD_MERCHANT_CONTROL,
  ROUTE_DEBIT_CARD_CONTROL_LIST,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardControlRoutes } from './routes'
import { MerchantControl, SelectContinentBlockList, SelectCountryBlockList } from './screens/blockLists'
import { CardControlLanding } from './screens/CardControlLanding'
import { CardControlList, CardFaqScreen, DebitCardControlList } from './screens/cardLists'
import { LimitControl } from './screens/LimitControl'

export default stack(cardControlRoutes, {
  [ROUTE_CARD_CONTROL_LIST]: CardControlList,
  [ROUTE_DEBIT_CARD_CONTROL_LIST]: DebitCardControlList,
  [ROUTE_CARD_CONTROL]: CardControlLanding,
  [ROUTE_CARD_LIMIT_CONTROL]: LimitControl,
  [ROUTE_CARD_MERCHANT_CONTROL]: MerchantControl,
  [ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST]: SelectContinentBlockList,
  [ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST]: SelectCountryBlockList,
  [ROUTE_CARD_FAQ]: CardFaqScreen,
})
