import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { m2mReceivingRoutes } from './routes'
import M2MReceivingBankFormScreen from './screens/M2MReceivingBankFormScreen'
import M2MReceivingRegistrationScreen from './screens/M2MReceivingRegistrationScreen'
import M2MReceivingRegistrationSuccessScreen from './screens/M2MReceivingRegistrationSuccessScreen'

export default stack(m2mReceivingRoutes, {
  [names.ROUTE_M2M_RECEIVING_NEW_REGISTRATION]: M2MReceivingRegistrationScreen,
  [names.ROUTE_M2M_RECEIVING_BANK_FORM]: M2MReceivingBankFormScreen,
  [names.ROUTE_M2M_RECEIVING_REGISTRATION_SUCCESS]: M2MReceivingRegistrationSuccessScreen,
})
