import './texts'
import '@/features/access/otp/texts'
import '@/features/access/biometrics/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import VevoGenericErrorScreen from './errors/screens/VevoGenericErrorScreen'
import VevoPaymentErrorScreen from './errors/screens/VevoPaymentErrorScreen'
import VevoPermissionDeniedScreen from './errors/screens/VevoPermissionDeniedScreen'
import VevoRegistrationUserErrorScreen from './errors/screens/VevoRegistrationUserErrorScreen'
import VevoTopUpAmountScreen from './funding/screens/VevoTopUpAmountScreen'
import VevoTopUpSuccessScreen from './funding/screens/VevoTopUpSuccessScreen'
import VevoWithdrawAmountScreen from './funding/screens/VevoWithdrawAmountScreen'
import VevoWithdrawSuccessScreen from './funding/screens/VevoWithdrawSuccessScreen'
import VevoEnterMobileNumberScreen from './pay/screens/VevoEnterMobileNumberScreen'
import VevoMobilePayAmountScreen from './pay/screens/VevoMobilePayAmountScreen'
import VevoMobilePayReviewScreen from './pay/screens/VevoMobilePayReviewScreen'
import VevoMobilePaySuccessScreen from './pay/screens/VevoMobilePaySuccessScreen'
import VevoPayByQrAmountScreen from './pay/screens/VevoPayByQrAmountScreen'
import VevoPayByQrReviewScreen from './pay/screens/VevoPayByQrReviewScreen'
import VevoPayByQrSuccessScreen from './pay/screens/VevoPayByQrSuccessScreen'
import VevoReceiveAmountScreen from './receive/screens/VevoReceiveAmountScreen'
import VevoShowQrScreen from './receive/screens/VevoShowQrScreen'
import VevoRegistrationKycUpdateScreen from './registration/screens/VevoRegistrationKycUpdateScreen'
import VevoRegistrationSuccessScreen from './registration/screens/VevoRegistrationSuccessScreen'
import VevoRegistrationTncScreen from './registration/screens/VevoRegistrationTncScreen'
import { vevoRoutes } from './routes'
import VevoAcceptLatestTncScreen from './settings/screens/VevoAcceptLatestTncScreen'
import VevoAutoTopUpScreen from './settings/screens/VevoAutoTopUpScreen'
import VevoDefaultWalletScreen from './settings/screens/VevoDefaultWalletScreen'
import VevoFaqScreen from './settings/screens/VevoFaqScreen'
import VevoSettingsScreen from './settings/screens/VevoSettingsScreen'
import VevoInitScreen from './start/screens/VevoInitScreen'

export default stack(vevoRoutes, {
  [names.ROUTE_VEVO_INIT_SCREEN]: VevoInitScreen,
  [names.ROUTE_VEVO_REGISTRATION_TNC]: VevoRegistrationTncScreen,
  [names.ROUTE_VEVO_REGISTRATION_KYC_UPDATE]: VevoRegistrationKycUpdateScreen,
  [names.ROUTE_VEVO_REGISTRATION_SUCCESS]: VevoRegistrationSuccessScreen,
  [names.ROUTE_VEVO_REGISTRATION_USER_ERROR]: VevoRegistrationUserErrorScreen,
  [names.ROUTE_VEVO_TOP_UP_SELECT_AMOUNT]: VevoTopUpAmountScreen,
  [names.ROUTE_VEVO_TOP_UP_SUCCESS]: VevoTopUpSuccessScreen,
  [names.ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT]: VevoWithdrawAmountScreen,
  [names.ROUTE_VEVO_WITHDRAW_SUCCESS]: VevoWithdrawSuccessScreen,
  [names.ROUTE_VEVO_ENTER_MOBILE_NO]: VevoEnterMobileNumberScreen,
  [names.ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY]: VevoMobilePayAmountScreen,
  [names.ROUTE_VEVO_REVIEW_MOBILE_NO_PAY]: VevoMobilePayReviewScreen,
  [names.ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS]: VevoMobilePaySuccessScreen,
  [names.ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY]: VevoPayByQrAmountScreen,
  [names.ROUTE_REVIEW_PAY_BY_QR]: VevoPayByQrReviewScreen,
  [names.ROUTE_VEVO_PAY_BY_QR_SUCCESS]: VevoPayByQrSuccessScreen,
  [names.ROUTE_VEVO_RECEIVE_FUNDS_ENTER_MONEY]: VevoReceiveAmountScreen,
  [names.ROUTE_VEVO_SHOW_QR_CODE]: VevoShowQrScreen,
  [names.ROUTE_VEVO_SETTINGS]: VevoSettingsScreen,
  [names.ROUTE_VEVO_DEFAULT_WALLET]: VevoDefaultWalletScreen,
  [names.ROUTE_VEVO_ENTER_AUTO_TOP_UP_DETAILS]: VevoAutoTopUpScreen,
  [names.ROUTE_VEVO_FAQS]: VevoFaqScreen,
  [names.ROUTE_VEVO_ACCEPT_LATEST_TNC]: VevoAcceptLatestTncScreen,
  [names.ROUTE_VEVO_PAYMENT_ERROR]: VevoPaymentErrorScreen,
  [names.ROUTE_VEVO_GENERIC_ERROR]: VevoGenericErrorScreen,
  [names.ROUTE_VEVO_PERMISSION_DENIED]: VevoPermissionDeniedScreen,
})
