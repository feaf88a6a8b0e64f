import {
  ROUTE_CARD_ACTIVATION,
  ROUTE_CARD_ACTIVATION_FAIL,
  ROUTE_CARD_ACTIVATION_LIST,
  ROUTE_CARD_ACTIVATION_SUCCESS,
  ROUTE_CARD_PIN_SET,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardActivationRoutes } from './routes'
import { ActivationFail, ActivationSuccess } from './screens/results'
import { CardActivationList, PinSet, ValidateExpiryDate } from './screens/steps'

export default stack(cardActivationRoutes, {
  [ROUTE_CARD_ACTIVATION_LIST]: CardActivationList,
  [ROUTE_CARD_ACTIVATION]: ValidateExpiryDate,
  [ROUTE_CARD_PIN_SET]: PinSet,
  [ROUTE_CARD_ACTIVATION_SUCCESS]: ActivationSuccess,
  [ROUTE_CARD_ACTIVATION_FAIL]: ActivationFail,
})
