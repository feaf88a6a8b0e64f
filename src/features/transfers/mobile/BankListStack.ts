import { ROUTE_BANK_LIST } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { bankListRoutes } from './routes'
import BankListSearchScreen from './screens/BankListSearchScreen'

export default stack(bankListRoutes, {
  [ROUTE_BANK_LIST]: BankListSearchScreen,
})
