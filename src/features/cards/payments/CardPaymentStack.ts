import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardPaymentRoutes } from './routes'
import BeneAddSuccess from './screens/BeneAddSuccess'
import CCPaymentSuccess from './screens/CCPaymentSuccess'
import OtherBankBeneAdd from './screens/OtherBankBeneAdd'
import OtherCardPaymentDetails from './screens/OtherCardPaymentDetails'
import OwnAccountPaymentDetails from './screens/OwnAccountPaymentDetails'
import PaymentReview from './screens/PaymentReview'
import WithInVelmoraCardSelection from './screens/WithInVelmoraCardSelection'

export default stack(cardPaymentRoutes, {
  [names.ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION]: WithInVelmoraCardSelection,
  [names.ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS]: OwnAccountPaymentDetails,
  [names.ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS]: OtherCardPaymentDetails,
  [names.ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW]: PaymentReview,
  [names.ROUTE_CARD_PAYMENT_SUCCESS]: CCPaymentSuccess,
  [names.ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD]: OtherBankBeneAdd,
  [names.ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS]: BeneAddSuccess,
})
