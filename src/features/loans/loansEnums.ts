/** Codes whose text is their name. */
const codes = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Code in Name]: Code }

export const JOURNEY_TYPE = codes('POST_LOGIN', 'OZA_STL', 'OZA', 'PBST', 'GENERIC')
export const APPLICATION_TYPE = codes('BUY_OUT')
export const PRODUCT_TYPE = codes('CONVENTIONAL', 'ISLAMIC')
export const SEGMENT_TYPE = codes('EMIRATI', 'EXPAT')
export const CUSTOMER_TYPE = codes('ETB', 'NTB')
export const UAEFTS_APP_STATUS = codes('NO_UAEFTS', 'UAEFTS_PENDING', 'UAEFTS_DECLINE')
export const IRIS_APP_STATUS = codes('IN_PROGRESS')
export const IRIS_PRODUCT_TYPE = codes('LOANS')
export const OMDM_DEVIATIONS_DROP_OFF_TYPE = codes('WORKABLE', 'NON_WORKABLE', 'SWITCH')
export const TNC_TYPES = codes(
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
export const DISCLAIMER_TYPE = codes('OFFER', 'CONFIRMATION')
export const DOCUMENT_TYPE = codes(
  'HEALTH_FORM_2',
  'PDC_CHEQUE_2',
  'CREDT_BUREAU_REPORT_2',
  'CREDT_BUREAU_REPORT_3',
  'CREDT_BUREAU_REPORT_4',
  'CREDT_BUREAU_REPORT_5',
)
export const REASON_CAPTURE_SCREEN_NAMES = codes(
  'EMIRATI_EMPLOYED',
  'EMIRATI_GENERIC',
  'EXPAT_EMP_SITUATION',
  'IRIS_WAITING',
  'OCR_UPLOAD',
  'PERSONAL_DETAIL',
  'EXPAT_EMPLOYMENT',
  'ACCOUNT_DETAIL',
  'REFERENCE_DETAIL',
  'ADDRESS',
  'OCR_REVIEW',
  'BUY_OUT',
  'CALCULATOR',
)
export const EMPLOYMENT = codes('EMPLOYED', 'PENSIONER', 'BOTH')
export const EMPLOYMENT_SITUATION = codes('SAME_EMPLOYER', 'DIFFERENT_EMPLOYER')
export const SETTLEMENT_STATUS = codes('SELECTED', 'NOT_SELECTED', 'CLOSED')
export const BUYOUT_SOURCE = codes('RCMS_INTERNAL', 'CREDIT_BUREAU', 'CUSTOMER')
export const LIABILITY_NAME = codes('PERSONAL_LOAN', 'CREDIT_CARD', 'CAR_LOAN', 'HOME_LOAN', 'OVERDRAFT')
export const LOANS_OFFER_STATUS = codes('PENDING', 'ERROR', 'SAVED', 'REVISED', 'COMPLETED')
export const SALARY_ACCOUNT_STATUS = codes('PENDING', 'COMPLETED')

export type LoanProductType = keyof typeof PRODUCT_TYPE
export type SegmentType = keyof typeof SEGMENT_TYPE
export type ReasonScreenName = keyof typeof REASON_CAPTURE_SCREEN_NAMES

/** Small loans that are approved beforehand and begin at once. */
export const isShortTerm = (journeyType?: string) =>
  journeyType === JOURNEY_TYPE.OZA || journeyType === JOURNEY_TYPE.PBST
/** A customer's loan that goes through the bank's whole assessment. */
export const isAssessed = (journeyType?: string) =>
  journeyType === JOURNEY_TYPE.POST_LOGIN || journeyType === JOURNEY_TYPE.OZA_STL
