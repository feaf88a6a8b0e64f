import {
  ROUTE_CARD_PIN_RESET,
  ROUTE_CARD_PIN_RESET_FAIL,
  ROUTE_CARD_PIN_RESET_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardPinResetRoutes } from './routes'
import { PinReset, PinResetFail, PinResetSuccess } from './screens'

export default stack(cardPinResetRoutes, {
  [ROUTE_CARD_PIN_RESET]: PinReset,
  [ROUTE_CARD_PIN_RESET_SUCCESS]: PinResetSuccess,
  [ROUTE_CARD_PIN_RESET_FAIL]: PinResetFail,
})
