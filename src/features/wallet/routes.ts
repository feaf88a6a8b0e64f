import type { Party } from '@/core/journey/summary'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import type { PaymentAnswer, ScannedCode } from './sdk/types'
import type { PaymentRecord } from './shared/channel'

type BiometricStatusForSuccessScreen = 'NO_BIOMETRIC_SUPPORT' | 'BIOMETRIC_REGISTERED'

export type FundingReceipt = { transactionRefNo?: string; amount: string; account?: Party }

/** The name is empty if the number was typed. */
type MobilePayee = { payeeName: string; payeeMobileNo: string; payeeType: BeneficiaryUserType }
/** `balance` is the wallet's balance before the payment. */
export type PaymentEntry = { amount: string; remarks: string; balance: string }
export type PaymentReceipt = PaymentAnswer &
  Pick<PaymentRecord, 'transactionType'> & { transactionAmount: string; payeeName: string }

export type AttemptedPayment = { requestParams: Omit<PaymentRecord, 'amount' | 'status'>; transactionAmount: string }
type PaymentErrorInfo = AttemptedPayment & { heading: string; subHeading: string; btnText: string; error: string }

export const vevoRoutes = journey('signedIn', () => import('./VevoStack'), {
  // The start screen shows the welcome page or the customer's wallet.
  [names.NAVIGATOR_VEVO]: names.ROUTE_VEVO_INIT_SCREEN,
  [names.ROUTE_VEVO_DASHBOARD]: names.ROUTE_VEVO_INIT_SCREEN,
  [names.ROUTE_VEVO_REGISTRATION_WELCOME_SCREEN]: names.ROUTE_VEVO_INIT_SCREEN,
  [names.ROUTE_VEVO_INIT_SCREEN]: screen({ entry: true, needs: ActionKeys.VEVO_SIGN_UP_VIEW, tab: BottomNavs.Vevo }),
  [names.ROUTE_VEVO_REGISTRATION_TNC]: screen(),
  [names.ROUTE_VEVO_REGISTRATION_KYC_UPDATE]: screen(),
  [names.ROUTE_VEVO_REGISTRATION_SUCCESS]: screen<{ biometricStatus?: BiometricStatusForSuccessScreen }>(),
  [names.ROUTE_VEVO_REGISTRATION_USER_ERROR]: screen<{ info: { exception: string } }>(),
  [names.ROUTE_VEVO_TOP_UP_SELECT_AMOUNT]: screen(),
  [names.ROUTE_VEVO_TOP_UP_SUCCESS]: screen<FundingReceipt>(),
  [names.ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT]: screen(),
  [names.ROUTE_VEVO_WITHDRAW_SUCCESS]: screen<FundingReceipt>(),
  [names.ROUTE_VEVO_ENTER_MOBILE_NO]: screen(),
  [names.ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY]: screen<MobilePayee>(),
  [names.ROUTE_VEVO_REVIEW_MOBILE_NO_PAY]: screen<MobilePayee & PaymentEntry>(),
  [names.ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS]: screen<PaymentReceipt & { payeeMobileNo: string }>(),
  [names.ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY]: screen<{ code: ScannedCode }>(),
  [names.ROUTE_REVIEW_PAY_BY_QR]: screen<PaymentEntry & { code: ScannedCode }>(),
  [names.ROUTE_VEVO_PAY_BY_QR_SUCCESS]: screen<
    PaymentReceipt & { payeeCity: string; beneficiaryUserType?: BeneficiaryUserType }
  >(),
  [names.ROUTE_VEVO_RECEIVE_FUNDS_ENTER_MONEY]: screen(),
  [names.ROUTE_VEVO_SHOW_QR_CODE]: screen<{ requestedAmount?: string }>(),
  [names.ROUTE_VEVO_SETTINGS]: screen({ hub: true }),
  [names.ROUTE_VEVO_DEFAULT_WALLET]: screen(),
  [names.ROUTE_VEVO_ENTER_AUTO_TOP_UP_DETAILS]: screen(),
  [names.ROUTE_VEVO_FAQS]: screen(),
  [names.ROUTE_VEVO_ACCEPT_LATEST_TNC]: screen(),
  [names.ROUTE_VEVO_PAYMENT_ERROR]: screen<{ info: PaymentErrorInfo }>(),
  [names.ROUTE_VEVO_GENERIC_ERROR]: screen(),
  [names.ROUTE_VEVO_PERMISSION_DENIED]: screen<{ heading: string; message: string }>(),
})
