import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardBeppRoutes } from './routes'
import BEPPCardSelection from './screens/BEPPCardSelection'
import BEPPFail from './screens/BEPPFail'
import BEPPNotEligible from './screens/BEPPNotEligible'
import BEPPRepaymentSelection from './screens/BEPPRepaymentSelection'
import BEPPReview from './screens/BEPPReview'
import BEPPSuccess from './screens/BEPPSuccess'
import BEPPTnc from './screens/BEPPTnc'
import BEPPTransactionDetails from './screens/BEPPTransactionDetails'

export default stack(cardBeppRoutes, {
  [names.ROUTE_CARD_BEPP_CARD_SELECTION]: BEPPCardSelection,
  [names.ROUTE_CARD_BEPP_TRANSACTION_DETAILS]: BEPPTransactionDetails,
  [names.ROUTE_CARD_BEPP_NOT_ELIGIBLE]: BEPPNotEligible,
  [names.ROUTE_CARD_BEPP_REPAYMENT_SELECTION]: BEPPRepaymentSelection,
  [names.ROUTE_CARD_BEPP_REVIEW]: BEPPReview,
  [names.ROUTE_CARD_BEPP_TNC]: BEPPTnc,
  [names.ROUTE_CARD_BEPP_BOOKING_SUCCESS]: BEPPSuccess,
  [names.ROUTE_CARD_BEPP_BOOK_FAIL]: BEPPFail,
})
