import {
  ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD,
  ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS,
  ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS,
  ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS,
  ROUTE_CARD_PAYMENT_SUCCESS,
  ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION,
  ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardPaymentRoutes } from './routes'
import { BeneAddSuccess, OtherBankBeneAdd } from './screens/beneficiary'
import { OtherCardPaymentDetails, OwnAccountPaymentDetails, WithInVelmoraCardSelection } from './screens/details'
import { CCPaymentSuccess, PaymentReview } from './screens/review'

export default stack(cardPaymentRoutes, {
  [ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION]: WithInVelmoraCardSelection,
  [ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS]: OwnAccountPaymentDetails,
  [ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS]: OtherCardPaymentDetails,
  [ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW]: PaymentReview,
  [ROUTE_CARD_PAYMENT_SUCCESS]: CCPaymentSuccess,
  [ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD]: OtherBankBeneAdd,
  [ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS]: BeneAddSuccess,
})
