import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardPinResetRoutes } from './routes'
import PinReset from './screens/PinReset'
import PinResetFail from './screens/PinResetFail'
import PinResetSuccess from './screens/PinResetSuccess'

export default stack(cardPinResetRoutes, {
  [names.ROUTE_CARD_PIN_RESET]: PinReset,
  [names.ROUTE_CARD_PIN_RESET_SUCCESS]: PinResetSuccess,
  [names.ROUTE_CARD_PIN_RESET_FAIL]: PinResetFail,
})
