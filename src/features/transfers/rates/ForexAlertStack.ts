import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { forexAlertRoutes } from './routes'
import ExchangeRateScreen from './screens/ExchangeRateScreen'
import ForexAlertAddCurrencyScreen from './screens/ForexAlertAddCurrencyScreen'

export default stack(forexAlertRoutes, {
  [names.ROUTE_EXCHANGE_RATE]: ExchangeRateScreen,
  [names.ROUTE_FOREX_ADD_CURRENCT]: ForexAlertAddCurrencyScreen,
})
