import { ROUTE_EXCHANGE_RATE, ROUTE_FOREX_ADD_CURRENCT } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { forexAlertRoutes } from './routes'
import ExchangeRateScreen from './screens/ExchangeRateScreen'
import ForexAlertAddCurrencyScreen from './screens/ForexAlertAddCurrencyScreen'

export default stack(forexAlertRoutes, {
  [ROUTE_EXCHANGE_RATE]: ExchangeRateScreen,
  [ROUTE_FOREX_ADD_CURRENCT]: ForexAlertAddCurrencyScreen,
})
