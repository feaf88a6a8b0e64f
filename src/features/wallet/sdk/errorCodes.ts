import type { KeyIn, TextKey } from '@/core/i18n/textKeys'
const codes = (text: string) => text.trim().split(/\s+/)

const ofPayments = codes(`INVALID_CURRENCY TRANSACTION_LIMIT_BENEFICIARY TRANSACTION_LIMIT_SENDER INSUFFICIENT_BALANCE
  TRANSACTION_LIMIT DESTINATION_WALLET_NOT_FOUND PAYMENT_TRANSFER_CANNOT_BE_COMPLETED FEE_CALCULATION
  PAYMENT_PROCESSING_SYSTEM_ERROR INVALID_AMOUNT INVALID_COUNTRY_CODE INVALID_REMARKS MCC_VALIDATION
  LOWER_TRANSACTION_LIMIT_WALLET HIGHER_TRANSACTION_LIMIT_WALLET MERCHANT_SVA_CANCELED_EXPIRED TRANSACTION_NOT_ALLOWED
  TRANSACTION_FAILED BENIFICIARY_BIN_STOPLISTED BENIFICIARY_DEVICERANGE_STOPLISTED`)

/** The error codes of each SDK operation, as the provider spells them. */
export const vevoSdkErrorCodes = {
  GenericErrors: codes('SERVICE_ERROR NETWORK_ERROR TECHNICAL_ERROR'),
  InitializeErrors: ['INVALID_CONFIGURATION'],
  DfpErrors: ['READ_PHONE_STATE_PERMISSION_REQUIRED'],
  SetAuthTokenErrors: ['INVALID_AUTH_TOKEN'],
  GetTnCErrors: codes('TNC_NOT_AVAILABLE WALLET_NOT_FOUND TNC_REACCEPTANCE_REQUIRED'),
  CreateWalletErrors: codes(`INVALID_MOBILE_NUMBER INVALID_DOB INVALID_NATIONAL_ID INVALID_NATIONAL_ID_TYPE
    INVALID_USER_LOCALE INVALID_BANK_ID INVALID_TERMS_AND_CONDITIONS INVALID_PROGRAM_CODE INVALID_LEGAL_EXPIRATION_DATE
    INVALID_COUNTRY_CODE SVAGENERATION_FAILED_STOPLISTED USER_REGISTRATION_FAILED INVALID_INPUT INVALID_EMAIL
    INVALID_LAST_NAME INVALID_FIRST_NAME USER_ALREADY_EXIST INVALID_GENDER`),
  SetDefaultWalletErrors: ['WALLET_ALREADY_DEFAULT'],
  BlockWalletErrors: ['TECHNICAL_ERROR'],
  UnblockWalletErrors: ['TECHNICAL_ERROR'],
  GetWalletBalanceErrors: ['TECHNICAL_ERROR'],
  GetWalletsErrors: ['TECHNICAL_ERROR'],
  GetWalletProfileErrors: ['TECHNICAL_ERROR'],
  GetTransHistoryErrors: codes(`TRANSACTION_HISTORY_CANNOT_BE_RETRIEVED INVALID_PAGE_NUMBER INVALID_PAGE_SIZE
    INVALID_DATE_RANGE INVALID_DATE INVALID_TRANSACTION_ID`),
  UpdateTncErrors: codes(`INVALID_ACCEPTED_VERSION TERMS_AND_CONDITION_REACCEPTANCE_NOT_REQUIRED
    LATEST_TERMS_AND_CONDITION_NOT_ACCEPTED`),
  TerminateAppInstanceErrors: codes('TERMINATE_APP_INSTANCE_FAILED INVALID_HEADER APP_INSTANCE_TERMINATED'),
  PayByMobileNumberErrors: [
    ...ofPayments,
    ...codes('INVALID_MOBILE_NUMBER INVALID_PAYEE_USER_TYPE INVALID_BENEFICIARY'),
  ],
  GenerateQRErrors: ['INVALID_QR_INPUT'],
  ScanQRErrors: codes('QR_SCANNING_FAILED QR_SCANNING_CANCELLED'),
  PayByQRErrors: [
    ...ofPayments,
    ...codes(`INVALID_MERCHANT_IDENTIFIER INVALID_MERCHANT_CATEGORY_CODE INVALID_MERCHANT_NAME INVALID_MERCHANT_CITY
      INVALID_TERMINAL_ID INVALID_QR_CODE_STRING`),
  ],
}

/** The customer's data on record at the bank, by the provider's error code for it. */
export const userDataFields: Record<string, KeyIn<'vevo.sdkErrors.userDataRegistrationError.fields'> | undefined> = {
  INVALID_DOB: 'dateOfBirth',
  INVALID_EMAIL: 'email',
  INVALID_FIRST_NAME: 'firstName',
  INVALID_LAST_NAME: 'lastName',
  INVALID_MOBILE_NUMBER: 'mobileNumber',
}

type ErrorInfo =
  | { type: 'GENERIC' }
  | { type: 'SPECIFIC' }
  | { type: 'COMMON_ERROR_SCREEN'; heading: TextKey; subHeading: TextKey; buttonText: TextKey }

const withTexts = (group: 'genericRegistrationError' | 'walletNotFound' | 'genericPayment') =>
  ({
    type: 'COMMON_ERROR_SCREEN',
    heading: `vevo.sdkErrors.${group}.title`,
    subHeading: `vevo.sdkErrors.${group}.message`,
    buttonText: `vevo.sdkErrors.${group}.bottomCta`,
  }) as const

export const genericRegistrationError = withTexts('genericRegistrationError')

type Row = [codes: string[], info: ErrorInfo]

const paymentRows: Row[] = [
  [['DESTINATION_WALLET_NOT_FOUND', 'INVALID_BENEFICIARY'], withTexts('walletNotFound')],
  [[...vevoSdkErrorCodes.PayByMobileNumberErrors, ...vevoSdkErrorCodes.PayByQRErrors], withTexts('genericPayment')],
]
const registrationRows: Row[] = [
  [Object.keys(userDataFields), { type: 'SPECIFIC' }],
  [vevoSdkErrorCodes.CreateWalletErrors.filter((code) => code !== 'INVALID_GENDER'), genericRegistrationError],
]

/** How to show a failure. Some codes have different meanings for payments and for the creation of a wallet. */
export function getVevoSdkErrorInfo(code = '', { ofCreation = false } = {}): ErrorInfo {
  const rows = ofCreation ? [...registrationRows, ...paymentRows] : [...paymentRows, ...registrationRows]
  return rows.find(([listed]) => listed.includes(code))?.[1] ?? { type: 'GENERIC' }
}

export const owesLatestTnc = (error?: { message?: string } | null) =>
  error?.message === 'TNC_REACCEPTANCE_REQUIRED' || error?.message === 'LATEST_TERMS_AND_CONDITION_NOT_ACCEPTED'
