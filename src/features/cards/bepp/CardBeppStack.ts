import {
  ROUTE_CARD_BEPP_BOOK_FAIL,
  ROUTE_CARD_BEPP_BOOKING_SUCCESS,
  ROUTE_CARD_BEPP_CARD_SELECTION,
  ROUTE_CARD_BEPP_NOT_ELIGIBLE,
  ROUTE_CARD_BEPP_REPAYMENT_SELECTION,
  ROUTE_CARD_BEPP_REVIEW,
  ROUTE_CARD_BEPP_TNC,
  ROUTE_CARD_BEPP_TRANSACTION_DETAILS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardBeppRoutes } from './routes'
import { BEPPFail, BEPPNotEligible, BEPPSuccess } from './screens/results'
import { BEPPCardSelection, BEPPRepaymentSelection, BEPPReview, BEPPTnc, BEPPTransactionDetails } from './screens/steps'

export default stack(cardBeppRoutes, {
  [ROUTE_CARD_BEPP_CARD_SELECTION]: BEPPCardSelection,
  [ROUTE_CARD_BEPP_TRANSACTION_DETAILS]: BEPPTransactionDetails,
  [ROUTE_CARD_BEPP_NOT_ELIGIBLE]: BEPPNotEligible,
  [ROUTE_CARD_BEPP_REPAYMENT_SELECTION]: BEPPRepaymentSelection,
  [ROUTE_CARD_BEPP_REVIEW]: BEPPReview,
  [ROUTE_CARD_BEPP_TNC]: BEPPTnc,
  [ROUTE_CARD_BEPP_BOOKING_SUCCESS]: BEPPSuccess,
  [ROUTE_CARD_BEPP_BOOK_FAIL]: BEPPFail,
})
