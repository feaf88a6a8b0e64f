import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardActivationRoutes } from './routes'
import ActivationFail from './screens/ActivationFail'
import ActivationSuccess from './screens/ActivationSuccess'
import CardActivationList from './screens/CardActivationList'
import PinSet from './screens/PinSet'
import ValidateExpiryDate from './screens/ValidateExpiryDate'

export default stack(cardActivationRoutes, {
  [names.ROUTE_CARD_ACTIVATION_LIST]: CardActivationList,
  [names.ROUTE_CARD_ACTIVATION]: ValidateExpiryDate,
  [names.ROUTE_CARD_PIN_SET]: PinSet,
  [names.ROUTE_CARD_ACTIVATION_SUCCESS]: ActivationSuccess,
  [names.ROUTE_CARD_ACTIVATION_FAIL]: ActivationFail,
})
