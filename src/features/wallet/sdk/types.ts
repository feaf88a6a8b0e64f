import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import type {
  Gender,
  NationalIdType,
  TncContentType,
  VevoTransactionFetchMode,
  VevoTransactionType,
  WalletState,
} from './vevoEnums'

export type Configuration = Record<
  'tenantId' | 'hostUrl' | 'certificateName' | 'connectionTimeOut' | 'readTimeOut',
  string
>

export type Tnc = { content: string; version: string; contentType: TncContentType }
export type WalletBalance = { balance: string; currency: string }

/** The number has nine digits, without the leading zero. */
type MobileNumber = { countryCode: string; mobileNumber: string }

export type WalletProfile = {
  walletId: string
  name?: { firstName?: string; lastName?: string }
  mobileNumberInfo?: MobileNumber
  email: string
  isDefaultWallet: boolean
  pseudoPan: string
}

/** A wallet with the customer's mobile number, at any bank. */
export type LinkedWallet = { walletId: string; bankName: string; pseudoPan: string; isDefaultWallet: boolean }

export type RegistrationRequest = {
  firstName: string
  lastName: string
  dateOfBirth: string
  gender: Gender
  email: string
  userIdentifierData: { mobileNumberData: MobileNumber }
  nationalId: { number: string; type: NationalIdType; expiryDate: string }
  userLocale: string
  bankId: string
  programCode: string
  acceptedTncVersion: string
}

export type HistoryQuery = {
  fetchMode: VevoTransactionFetchMode
  /** Starts at 1. */
  pageNumber: number
  pageSize: number
  /** Both days are included. */
  fromDate: string
  toDate: string
  transactionType: VevoTransactionType
}

export type WalletTransaction = {
  transactionId: string
  type: Exclude<VevoTransactionType, 'NO_FILTER'>
  amount: string
  counterparty: string
  /** "2026-12-05 14:30" */
  date: string
  remarks?: string
}
export type HistorySection = { date?: string; data: WalletTransaction[] }
export type HistoryPage = { sections: HistorySection[]; endOfPage: boolean }

/** `amount` is set if the payee has fixed it. */
export type ScannedCode = { qrCodeString: string; payeeName: string; payeeCity: string; amount?: string }

type Payment = { amount: string; currency: string; remarks: string }
export type MobilePayment = Payment & MobileNumber & { payeeUserType: BeneficiaryUserType }
export type QrPayment = Payment & { qrCodeString: string }
export type PaymentAnswer = { transactionRefNo: string; balance: string }

/** The amount is 0 if the payer enters it. */
export type QrRequest = { transactionAmount: number; currency: string }

/** The provider's native module. Failures have one of the codes in `errorCodes.ts` as their `message`. */
export type VevoSdkModule = {
  initializeSdk(configuration: Configuration): Promise<unknown>
  getDeviceFingerprint(): Promise<string>
  setAuthToken(token: string): Promise<unknown>
  getWalletState(): Promise<WalletState>
  getTermsAndConditions(isForRegistration: boolean): Promise<Tnc>
  createWalletAccount(request: RegistrationRequest): Promise<{ walletId: string }>
  getWalletBalance(): Promise<WalletBalance>
  getWalletTransactions(query: HistoryQuery): Promise<HistoryPage>
  getWalletProfile(): Promise<WalletProfile>
  setAsDefaultWallet(): Promise<unknown>
  blockWallet(): Promise<boolean>
  unblockWallet(): Promise<boolean>
  updateTermsAndCondition(version: string): Promise<boolean>
  getWallets(): Promise<LinkedWallet[]>
  terminateAppInstance(): Promise<unknown>
  payByMobileNumber(payment: MobilePayment): Promise<PaymentAnswer | null>
  /** Opens the SDK's own scanner. */
  scanQrCode(text: ''): Promise<ScannedCode>
  /** Returns a PNG as Base64. */
  generateQrCode(request: QrRequest): Promise<string>
  payByQr(payment: QrPayment): Promise<PaymentAnswer | null>
}
