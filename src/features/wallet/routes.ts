import type { Party } from '@/core/journey/summary'
import {
  NAVIGATOR_VEVO,
  ROUTE_REVIEW_PAY_BY_QR,
  ROUTE_VEVO_ACCEPT_LATEST_TNC,
  ROUTE_VEVO_DASHBOARD,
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
  ROUTE_VEVO_REGISTRATION_WELCOME_SCREEN,
  ROUTE_VEVO_REVIEW_MOBILE_NO_PAY,
  ROUTE_VEVO_SETTINGS,
  ROUTE_VEVO_SHOW_QR_CODE,
  ROUTE_VEVO_TOP_UP_SELECT_AMOUNT,
  ROUTE_VEVO_TOP_UP_SUCCESS,
  ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT,
  ROUTE_VEVO_WITHDRAW_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { PaymentRecord } from './channel'
import type { PaymentAnswer, ScannedCode } from './sdk/types'

type BiometricStatusForSuccessScreen = 'NO_BIOMETRIC_SUPPORT' | 'BIOMETRIC_REGISTERED'

export type FundingReceipt = { transactionRefNo?: string; amount: string; account?: Party }

/** The name is empty for a number that was typed. */
type MobilePayee = { payeeName: string; payeeMobileNo: string; payeeType: BeneficiaryUserType }
/** `balance` is what the wallet holds before the payment. */
export type PaymentEntry = { amount: string; remarks: string; balance: string }
export type PaymentReceipt = PaymentAnswer &
  Pick<PaymentRecord, 'transactionType'> & { transactionAmount: string; payeeName: string }

export type AttemptedPayment = { requestParams: Omit<PaymentRecord, 'amount' | 'status'>; transactionAmount: string }
type PaymentErrorInfo = AttemptedPayment & { heading: string; subHeading: string; btnText: string; error: string }

export const vevoRoutes = journey('signedIn', () => import('./VevoStack'), {
  // The start screen knows whether the customer is to be welcomed or has a wallet.
  [NAVIGATOR_VEVO]: ROUTE_VEVO_INIT_SCREEN,
  [ROUTE_VEVO_DASHBOARD]: ROUTE_VEVO_INIT_SCREEN,
  [ROUTE_VEVO_REGISTRATION_WELCOME_SCREEN]: ROUTE_VEVO_INIT_SCREEN,
  [ROUTE_VEVO_INIT_SCREEN]: screen({ entry: true, tab: BottomNavs.Vevo }),
  [ROUTE_VEVO_REGISTRATION_TNC]: screen(),
  [ROUTE_VEVO_REGISTRATION_KYC_UPDATE]: screen(),
  [ROUTE_VEVO_REGISTRATION_SUCCESS]: screen<{ biometricStatus?: BiometricStatusForSuccessScreen }>(),
  [ROUTE_VEVO_REGISTRATION_USER_ERROR]: screen<{ info: { exception: string } }>(),
  [ROUTE_VEVO_TOP_UP_SELECT_AMOUNT]: screen(),
  [ROUTE_VEVO_TOP_UP_SUCCESS]: screen<FundingReceipt>(),
  [ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT]: screen(),
  [ROUTE_VEVO_WITHDRAW_SUCCESS]: screen<FundingReceipt>(),
  [ROUTE_VEVO_ENTER_MOBILE_NO]: screen(),
  [ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY]: screen<MobilePayee>(),
  [ROUTE_VEVO_REVIEW_MOBILE_NO_PAY]: screen<MobilePayee & PaymentEntry>(),
  [ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS]: screen<PaymentReceipt & { payeeMobileNo: string }>(),
  [ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY]: screen<{ code: ScannedCode }>(),
  [ROUTE_REVIEW_PAY_BY_QR]: screen<PaymentEntry & { code: ScannedCode }>(),
  [ROUTE_VEVO_PAY_BY_QR_SUCCESS]: screen<
    PaymentReceipt & { payeeCity: string; beneficiaryUserType?: BeneficiaryUserType }
  >(),
  [ROUTE_VEVO_RECEIVE_FUNDS_ENTER_MONEY]: screen(),
  [ROUTE_VEVO_SHOW_QR_CODE]: screen<{ requestedAmount?: string }>(),
  [ROUTE_VEVO_SETTINGS]: screen({ hub: true }),
  [ROUTE_VEVO_DEFAULT_WALLET]: screen(),
  [ROUTE_VEVO_ENTER_AUTO_TOP_UP_DETAILS]: screen(),
  [ROUTE_VEVO_FAQS]: screen(),
  [ROUTE_VEVO_ACCEPT_LATEST_TNC]: screen(),
  [ROUTE_VEVO_PAYMENT_ERROR]: screen<{ info: PaymentErrorInfo }>(),
  [ROUTE_VEVO_GENERIC_ERROR]: screen(),
  [ROUTE_VEVO_PERMISSION_DENIED]: screen<{ heading: string; message: string }>(),
})
