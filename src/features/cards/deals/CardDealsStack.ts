import {
  ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO,
  ROUTE_CARD_BOOK_A_DEAL_REVIEW,
  ROUTE_CARD_BOOK_A_DEAL_SUCCESS,
  ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
  ROUTE_CARD_CASH_WTHDRAWAL_STEPS,
  ROUTE_CARD_EXISTING_DEAL_DETAIL,
  ROUTE_CARD_INSTANT_REPAYMENT_SELECTION,
  ROUTE_CARD_YOUR_DEALS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardDealRoutes } from './routes'
import { CCDealTransactionDetails, RepaymentSelection } from './screens/CCDealTransactionDetails'
import { AccountSelection, OtherBankAccount, OtherCreditCardInfo } from './screens/destinations'
import { CashWithdrawalSteps, DealReview, DealSuccess } from './screens/review'
import { ExistingDealDetail, YourCardDeals } from './screens/YourCardDeals'

export default stack(cardDealRoutes, {
  [ROUTE_CARD_YOUR_DEALS]: YourCardDeals,
  [ROUTE_CARD_EXISTING_DEAL_DETAIL]: ExistingDealDetail,
  [ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS]: CCDealTransactionDetails,
  [ROUTE_CARD_INSTANT_REPAYMENT_SELECTION]: RepaymentSelection,
  [ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION]: AccountSelection,
  [ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO]: OtherCreditCardInfo,
  [ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT]: OtherBankAccount,
  [ROUTE_CARD_CASH_WTHDRAWAL_STEPS]: CashWithdrawalSteps,
  [ROUTE_CARD_BOOK_A_DEAL_REVIEW]: DealReview,
  [ROUTE_CARD_BOOK_A_DEAL_SUCCESS]: DealSuccess,
})
