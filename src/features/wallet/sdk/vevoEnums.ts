export type WalletState = 'INACTIVE' | 'ACTIVE' | 'BLOCKED' | 'NOT_SET'
export type Gender = 'MALE' | 'FEMALE'
export type NationalIdType = 'PASSPORT' | 'NATIONALID'
export type TncContentType = 'TEXT' | 'HTML'

export type VevoTransactionType = 'ADDED' | 'REFUNDED' | 'PAID' | 'RECEIVED' | 'TRANSFERRED' | 'WITHDRAWN' | 'NO_FILTER'
export type VevoTransactionFetchMode = 'BASE_FILTER' | 'SUMMARY' | 'TRANSACTION_ID'

/** Whether the wallet can be used on this phone. `NOT_SET` until the start-up has finished. */
export type VevoStatus = 'ALLOWED' | 'NOT_ALLOWED' | 'NOT_BIOMETRIC_DEVICE' | 'BIOMETRIC_NOT_REGISTERED' | 'NOT_SET'

export type VevoInitErrors =
  | 'ERROR_INIT_SDK_CALL'
  | 'ERROR_GET_DFP'
  | 'ERROR_GET_JWT_TOKEN'
  | 'ERROR_SET_AUTH_TOKEN'
  | 'ERROR_GET_WALLET_STATE'
  | 'ERROR_NOT_SET'

export const CURRENCY = 'AED'
/** The SDK uses the dirham's numeric code from ISO 4217. */
export const CURRENCY_CODE = '784'
export const COUNTRY_CODE = '971'
