import { buildConfig } from '@/core/config/buildConfig'

export const SELECT_TYPE = {
  TEXT: 'TEXT',
  RADIO: 'RADIO',
  MATRIX: 'MATRIX',
  BOOLEAN: 'BOOLEAN',
  CHECKBOX: 'CHECKBOX',
} as const

export const QUESTIONTYPES = { STOCKS: 'STOCKS', RADIO: 'radio', CHECKBOX: 'checkbox', TABLE: 'table' } as const
export const ANSWERED = { YES: 'Yes', No: 'No' } as const
export const QUESTIONARY_TYPE = { INSIDER: 'INSIDER', PERSONAL: 'PERSONAL' } as const

/** The securities arm uses both spellings of the prefix. */
export const ELIGIBILITY_ERROR_CODE = {
  JOINT_FLAG: 'WLEOS_5010',
  KYC_INVALID: 'WLEOS_5011',
  NO_CASA: 'WELOS_5012',
  DORMANT_BLACKLISTED: 'WLEOS_5027',
  INACTIVE_ACC: 'WELOS_5037',
  POTENTIAL_MATCH: 'WELOS_5029',
  MULTIPLE_CIF: 'WELOS_5038',
  MULTIPLE_CLIENT_ID: 'WELOS_5040',
} as const

export const PERFORM_OCR_ERROR_CODES = {
  DOCUMENT_SIZE_TYPE_INVALID: 'WELOS_5018',
  EXTRACT_DOCUMENT_DATA_FAILED: 'WELOS_5019',
  EXPIRY_DATE_NOT_VALID: 'WELOS_5020',
  BIRTH_DATE_NOT_VALID: 'WELOS_5021',
  ID_NUMBER_NOT_VALID: 'WELOS_5022',
  UPLOAD_ALL_DOCUMENT: 'WELOS_5017',
} as const

export const JOURNEY_STATUS = { POST_DFM_STATUS: 'DFM_REQUEST_COMPLETED', COMPLETED: 'JOURNEY_COMPLETED' } as const

/** With these statuses the application has been sent to the exchange, or is about to be. */
export const POST_DFM_STATUS = ['PERSONAL_QUESTION_ANSWERED', JOURNEY_STATUS.POST_DFM_STATUS]

export const DOCUMENT_UPLOAD_TYPE = {
  EIDBACK: 'EIDA_BACK',
  EIDFRONT: 'EIDA_FRONT',
  PASSPORT: 'PASSPORT',
  SIGNATURE: 'SIGNATURE',
} as const

export const SIGNATURE_COMPRESSION_PROPS = { maxWidth: 200, maxHeight: 200, quality: 50 }

export const VELMORA_TRADE_APP = {
  androidLink: buildConfig.TRADE_APP_ANDROID_URL,
  iosLink: buildConfig.TRADE_APP_IOS_URL,
}

export const ScreenVariant = { START_SCREEN: 0, CONFIRMATION_SCREEN: 1 } as const
