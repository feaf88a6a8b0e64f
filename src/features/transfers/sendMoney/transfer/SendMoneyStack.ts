import {
  ROUTE_SEND_MONEY_ACCOUNT_SELECTION,
  ROUTE_SEND_MONEY_CURRENCY_SELECTION_SCREEN,
  ROUTE_SEND_MONEY_MAIN_SCREEN,
  ROUTE_SEND_MONEY_NORMAL_TRANSFER_INFO,
  ROUTE_SEND_MONEY_PAYMENT_SCHEDULE_SELECTION,
  ROUTE_SEND_MONEY_POP_SELECTION,
  ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN,
  ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS,
  ROUTE_SEND_MONEY_TRANSFER_AMOUNT_SCREEN,
  ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN,
  ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN,
} from '@/core/navigation/routeNames'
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
  [ROUTE_SEND_MONEY_MAIN_SCREEN]: SendMoneyMainScreen,
  [ROUTE_SEND_MONEY_ACCOUNT_SELECTION]: SendMoneyAccountSelectionScreen,
  [ROUTE_SEND_MONEY_TRANSFER_AMOUNT_SCREEN]: SendMoneyTransferAmountScreen,
  [ROUTE_SEND_MONEY_CURRENCY_SELECTION_SCREEN]: SendMoneyCurrencySelectionScreen,
  [ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS]: SendMoneyAdditionalDetailsScreen,
  [ROUTE_SEND_MONEY_POP_SELECTION]: SendMoneyPurposeSelectionScreen,
  [ROUTE_SEND_MONEY_PAYMENT_SCHEDULE_SELECTION]: SendMoneyPaymentScheduleScreen,
  [ROUTE_SEND_MONEY_NORMAL_TRANSFER_INFO]: SendMoneyNormalTransferInfoScreen,
  [ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN]: SendMoneyPromoCodeListingScreen,
  [ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN]: SendMoneyTransferReviewScreen,
  [ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN]: SendMoneySubmissionScreen,
})
