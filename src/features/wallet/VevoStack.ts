import {
  ROUTE_REVIEW_PAY_BY_QR,
  ROUTE_VEVO_ACCEPT_LATEST_TNC,
  ROUTE_VEVO_DEFAULT_WALLET,
  ROUTE_VEVO_ENTER_AUTO_TOP_UP_DETAILS,
  ROUTE_VEVO_ENTER_MOBILE_NO,
  ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY,
  ROUTE_VEVO_FAQS,
  ROUTE_VEVO_GENERIC_ERROR,
  ROUTE_VEVO_INIT_SCREEN,
  ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS,
  ROUTE_VEVO_PAYMENT_ERROR,
  ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY,
  ROUTE_VEVO_PAY_BY_QR_SUCCESS,
  ROUTE_VEVO_PERMISSION_DENIED,
  ROUTE_VEVO_RECEIVE_FUNDS_ENTER_MONEY,
  ROUTE_VEVO_REGISTRATION_KYC_UPDATE,
  ROUTE_VEVO_REGISTRATION_SUCCESS,
  ROUTE_VEVO_REGISTRATION_TNC,
  ROUTE_VEVO_REGISTRATION_USER_ERROR,
  ROUTE_VEVO_REVIEW_MOBILE_NO_PAY,
  ROUTE_VEVO_SETTINGS,
  ROUTE_VEVO_SHOW_QR_CODE,
  ROUTE_VEVO_TOP_UP_SELECT_AMOUNT,
  ROUTE_VEVO_TOP_UP_SUCCESS,
  ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT,
  ROUTE_VEVO_WITHDRAW_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import {
  VevoGenericErrorScreen,
  VevoPaymentErrorScreen,
  VevoPermissionDeniedScreen,
  VevoRegistrationUserErrorScreen,
} from './errors/screens'
import {
  VevoTopUpAmountScreen,
  VevoTopUpSuccessScreen,
  VevoWithdrawAmountScreen,
  VevoWithdrawSuccessScreen,
} from './funding/screens'
import { VevoMobilePayAmountScreen, VevoPayByQrAmountScreen } from './pay/amountScreens'
import { VevoMobilePayReviewScreen, VevoPayByQrReviewScreen } from './pay/reviewScreens'
import { VevoMobilePaySuccessScreen, VevoPayByQrSuccessScreen } from './pay/successScreens'
import { VevoEnterMobileNumberScreen } from './pay/VevoEnterMobileNumberScreen'
import { VevoReceiveAmountScreen, VevoShowQrScreen } from './receive/screens'
import { VevoRegistrationKycUpdateScreen, VevoRegistrationSuccessScreen } from './registration/results'
import { VevoRegistrationTncScreen } from './registration/VevoRegistrationTncScreen'
import { vevoRoutes } from './routes'
import { VevoAcceptLatestTncScreen } from './settings/VevoAcceptLatestTncScreen'
import { VevoAutoTopUpScreen } from './settings/VevoAutoTopUpScreen'
import { VevoDefaultWalletScreen } from './settings/VevoDefaultWalletScreen'
import { VevoFaqScreen } from './settings/VevoFaqScreen'
import { VevoSettingsScreen } from './settings/VevoSettingsScreen'
import { VevoInitScreen } from './start/VevoInitScreen'

export default stack(vevoRoutes, {
  [ROUTE_VEVO_INIT_SCREEN]: VevoInitScreen,
  [ROUTE_VEVO_REGISTRATION_TNC]: VevoRegistrationTncScreen,
  [ROUTE_VEVO_REGISTRATION_KYC_UPDATE]: VevoRegistrationKycUpdateScreen,
  [ROUTE_VEVO_REGISTRATION_SUCCESS]: VevoRegistrationSuccessScreen,
  [ROUTE_VEVO_REGISTRATION_USER_ERROR]: VevoRegistrationUserErrorScreen,
  [ROUTE_VEVO_TOP_UP_SELECT_AMOUNT]: VevoTopUpAmountScreen,
  [ROUTE_VEVO_TOP_UP_SUCCESS]: VevoTopUpSuccessScreen,
  [ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT]: VevoWithdrawAmountScreen,
  [ROUTE_VEVO_WITHDRAW_SUCCESS]: VevoWithdrawSuccessScreen,
  [ROUTE_VEVO_ENTER_MOBILE_NO]: VevoEnterMobileNumberScreen,
  [ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY]: VevoMobilePayAmountScreen,
  [ROUTE_VEVO_REVIEW_MOBILE_NO_PAY]: VevoMobilePayReviewScreen,
  [ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS]: VevoMobilePaySuccessScreen,
  [ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY]: VevoPayByQrAmountScreen,
  [ROUTE_REVIEW_PAY_BY_QR]: VevoPayByQrReviewScreen,
  [ROUTE_VEVO_PAY_BY_QR_SUCCESS]: VevoPayByQrSuccessScreen,
  [ROUTE_VEVO_RECEIVE_FUNDS_ENTER_MONEY]: VevoReceiveAmountScreen,
  [ROUTE_VEVO_SHOW_QR_CODE]: VevoShowQrScreen,
  [ROUTE_VEVO_SETTINGS]: VevoSettingsScreen,
  [ROUTE_VEVO_DEFAULT_WALLET]: VevoDefaultWalletScreen,
  [ROUTE_VEVO_ENTER_AUTO_TOP_UP_DETAILS]: VevoAutoTopUpScreen,
  [ROUTE_VEVO_FAQS]: VevoFaqScreen,
  [ROUTE_VEVO_ACCEPT_LATEST_TNC]: VevoAcceptLatestTncScreen,
  [ROUTE_VEVO_PAYMENT_ERROR]: VevoPaymentErrorScreen,
  [ROUTE_VEVO_GENERIC_ERROR]: VevoGenericErrorScreen,
  [ROUTE_VEVO_PERMISSION_DENIED]: VevoPermissionDeniedScreen,
})
