import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardDealRoutes } from './routes'
import AccountSelection from './screens/AccountSelection'
import CCDealTransactionDetails from './screens/CCDealTransactionDetails'
import CashWithdrawalSteps from './screens/CashWithdrawalSteps'
import DealReview from './screens/DealReview'
import DealSuccess from './screens/DealSuccess'
import ExistingDealDetail from './screens/ExistingDealDetail'
import OtherBankAccount from './screens/OtherBankAccount'
import OtherCreditCardInfo from './screens/OtherCreditCardInfo'
import RepaymentSelection from './screens/RepaymentSelection'
import YourCardDeals from './screens/YourCardDeals'

export default stack(cardDealRoutes, {
  [names.ROUTE_CARD_YOUR_DEALS]: YourCardDeals,
  [names.ROUTE_CARD_EXISTING_DEAL_DETAIL]: ExistingDealDetail,
  [names.ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS]: CCDealTransactionDetails,
  [names.ROUTE_CARD_INSTANT_REPAYMENT_SELECTION]: RepaymentSelection,
  [names.ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION]: AccountSelection,
  [names.ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO]: OtherCreditCardInfo,
  [names.ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT]: OtherBankAccount,
  [names.ROUTE_CARD_CASH_WTHDRAWAL_STEPS]: CashWithdrawalSteps,
  [names.ROUTE_CARD_BOOK_A_DEAL_REVIEW]: DealReview,
  [names.ROUTE_CARD_BOOK_A_DEAL_SUCCESS]: DealSuccess,
})
