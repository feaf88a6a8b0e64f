import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { payeeRoutes } from './routes'
import SendMoneyBeneficiarySelectionScreen from './screens/SendMoneyBeneficiarySelectionScreen'
import SendMoneyBeneficiaryViewScreen from './screens/SendMoneyBeneficiaryViewScreen'

export default stack(payeeRoutes, {
  [names.ROUTE_SEND_MONEY_BENEFICIARY_SELECTION]: SendMoneyBeneficiarySelectionScreen,
  [names.ROUTE_SEND_MONEY_BENEFICIARY_VIEW]: SendMoneyBeneficiaryViewScreen,
})
