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

/** The number has nine digits, without its leading zero. */
type MobileNumber = { countryCode: string; mobileNumber: string }

export type WalletProfile = {
  walletId: string
  name: { firstName: string; lastName: string }
  mobileNumberInfo: MobileNumber
  email: string
  isDefaultWallet: boolean
  pseudoPan: string
}

/** One of the wallets, at any bank, that have the customer's mobile number. */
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
  /** From 1. */
  pageNumber: number
  pageSize: number
  /** Days, both included. */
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

/** `amount` is there when the payee has fixed it. */
export type ScannedCode = { qrCodeString: string; payeeName: string; payeeCity: string; amount?: string }

type Payment = { amount: string; currency: string; remarks: string }
export type MobilePayment = Payment & MobileNumber & { payeeUserType: BeneficiaryUserType }
export type QrPayment = Payment & { qrCodeString: string }
export type PaymentAnswer = { transactionRefNo: string; balance: string }

/** Without an amount it is 0. */
export type QrRequest = { transactionAmount: number; currency: string }

/** The provider's native module. Whatever fails has one of the codes of `errorCodes.ts` as its `message`. */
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
  /** Shows a scanner of its own. */
  scanQrCode(text: ''): Promise<ScannedCode>
  /** Gives a PNG picture as Base64. */
  generateQrCode(request: QrRequest): Promise<string>
  payByQr(payment: QrPayment): Promise<PaymentAnswer | null>
}
