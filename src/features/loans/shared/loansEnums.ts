import { namedCodes } from '@/core/utils/namedCodes'

export const JOURNEY_TYPE = namedCodes('POST_LOGIN', 'OZA_STL', 'OZA', 'PBST', 'GENERIC')
/** What the home offers: a new loan, or an increase of the current one. */
export const LOANS_APPLICATION_TYPE = namedCodes('FRESH', 'TOP_UP')
export const APPLICATION_TYPE = namedCodes('BUY_OUT')
export const PRODUCT_TYPE = namedCodes('CONVENTIONAL', 'ISLAMIC')
export const SEGMENT_TYPE = namedCodes('EMIRATI', 'EXPAT')
export const CUSTOMER_TYPE = namedCodes('ETB', 'NTB')
export const UAEFTS_APP_STATUS = namedCodes('NO_UAEFTS', 'UAEFTS_PENDING', 'UAEFTS_DECLINE')
export const IRIS_APP_STATUS = namedCodes('IN_PROGRESS')
export const IRIS_PRODUCT_TYPE = namedCodes('LOANS')
export const OMDM_DEVIATIONS_DROP_OFF_TYPE = namedCodes('WORKABLE', 'NON_WORKABLE', 'SWITCH')
export const TNC_TYPES = namedCodes(
  'OZA_TERM',
  'OZA_STL_TERM',
  'PBST_TERM',
  'PERSONAL_LOANS_CUSTOMER_AGREEMENT',
  'PERSONAL_FINANCE_CUSTOMER_AGREEMENT',
  'PERSONAL_LOANS_EMIRATI',
  'PERSONAL_LOANS_EXPAT',
  'PERSONAL_FINANCE_EMIRATI',
  'PERSONAL_FINANCE_EXPAT',
)
export const DISCLAIMER_TYPE = namedCodes('OFFER', 'CONFIRMATION')
export const DOCUMENT_TYPE = namedCodes(
  'HEALTH_FORM_2',
  'PDC_CHEQUE_2',
  'CREDT_BUREAU_REPORT_2',
  'CREDT_BUREAU_REPORT_3',
  'CREDT_BUREAU_REPORT_4',
  'CREDT_BUREAU_REPORT_5',
)
export const REASON_CAPTURE_SCREEN_NAMES = namedCodes(
  'EMIRATI_EMPLOYED',
  'EMIRATI_GENERIC',
  'EXPAT_EMP_SITUATION',
  'IRIS_WAITING',
  'OCR_UPLOAD',
)
export const EMPLOYMENT = namedCodes('EMPLOYED', 'PENSIONER', 'BOTH')
export const EMPLOYMENT_SITUATION = namedCodes('SAME_EMPLOYER', 'DIFFERENT_EMPLOYER')
export const SETTLEMENT_STATUS = namedCodes('SELECTED', 'NOT_SELECTED', 'CLOSED')
export const BUYOUT_SOURCE = namedCodes('RCMS_INTERNAL', 'CREDIT_BUREAU', 'CUSTOMER')
export const LIABILITY_NAME = namedCodes('PERSONAL_LOAN', 'CREDIT_CARD', 'CAR_LOAN', 'HOME_LOAN', 'OVERDRAFT')
export const LOANS_OFFER_STATUS = namedCodes('PENDING', 'ERROR', 'REVISED', 'COMPLETED')
export const SALARY_ACCOUNT_STATUS = namedCodes('PENDING', 'COMPLETED')

export type LoanProductType = keyof typeof PRODUCT_TYPE
export type SegmentType = keyof typeof SEGMENT_TYPE
export type ReasonScreenName = keyof typeof REASON_CAPTURE_SCREEN_NAMES

/** Small loans that are pre-approved and start immediately. */
export const isShortTerm = (journeyType?: string) =>
  journeyType === JOURNEY_TYPE.OZA || journeyType === JOURNEY_TYPE.PBST
/** A customer's loan that needs the bank's full assessment. */
export const isAssessed = (journeyType?: string) =>
  journeyType === JOURNEY_TYPE.POST_LOGIN || journeyType === JOURNEY_TYPE.OZA_STL
