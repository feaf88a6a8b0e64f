import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { wealthAddCurrencyRoutes } from './routes'
import AddCurrencyEntryScreen from './screens/AddCurrencyEntryScreen'
import WealthConfirmationScreen from './screens/WealthConfirmationScreen'

export default stack(wealthAddCurrencyRoutes, {
  [names.ROUTE_WEALTH_JOURNEY_ADD_NEW_CURRENCY_SELECTION]: AddCurrencyEntryScreen,
  [names.ROUTE_WEALTH_ADDCURRENCY_CONFIRMATION]: WealthConfirmationScreen,
})
