import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { sendMoneyRoutes } from './routes'
import SendMoneyAccountSelectionScreen from './screens/SendMoneyAccountSelectionScreen'
import SendMoneyAdditionalDetailsScreen from './screens/SendMoneyAdditionalDetailsScreen'
import SendMoneyCurrencySelectionScreen from './screens/SendMoneyCurrencySelectionScreen'
import SendMoneyMainScreen from './screens/SendMoneyMainScreen'
import SendMoneyNormalTransferInfoScreen from './screens/SendMoneyNormalTransferInfoScreen'
import SendMoneyPaymentScheduleScreen from './screens/SendMoneyPaymentScheduleScreen'
import SendMoneyPromoCodeListingScreen from './screens/SendMoneyPromoCodeListingScreen'
import SendMoneyPurposeSelectionScreen from './screens/SendMoneyPurposeSelectionScreen'
import SendMoneySubmissionScreen from './screens/SendMoneySubmissionScreen'
import SendMoneyTransferAmountScreen from './screens/SendMoneyTransferAmountScreen'
import SendMoneyTransferReviewScreen from './screens/SendMoneyTransferReviewScreen'

export default stack(sendMoneyRoutes, {
  [names.ROUTE_SEND_MONEY_MAIN_SCREEN]: SendMoneyMainScreen,
  [names.ROUTE_SEND_MONEY_ACCOUNT_SELECTION]: SendMoneyAccountSelectionScreen,
  [names.ROUTE_SEND_MONEY_TRANSFER_AMOUNT_SCREEN]: SendMoneyTransferAmountScreen,
  [names.ROUTE_SEND_MONEY_CURRENCY_SELECTION_SCREEN]: SendMoneyCurrencySelectionScreen,
  [names.ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS]: SendMoneyAdditionalDetailsScreen,
  [names.ROUTE_SEND_MONEY_POP_SELECTION]: SendMoneyPurposeSelectionScreen,
  [names.ROUTE_SEND_MONEY_PAYMENT_SCHEDULE_SELECTION]: SendMoneyPaymentScheduleScreen,
  [names.ROUTE_SEND_MONEY_NORMAL_TRANSFER_INFO]: SendMoneyNormalTransferInfoScreen,
  [names.ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN]: SendMoneyPromoCodeListingScreen,
  [names.ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN]: SendMoneyTransferReviewScreen,
  [names.ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN]: SendMoneySubmissionScreen,
})
