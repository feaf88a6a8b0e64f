import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { bankListRoutes } from './routes'
import BankListSearchScreen from './screens/BankListSearchScreen'

export default stack(bankListRoutes, {
  [names.ROUTE_BANK_LIST]: BankListSearchScreen,
})
