/** Names of the account-opening journeys that analytics and their screens share. */

export const VariantIds = {
  GENERIC: 'generic',
  STUDENT: 'student',
  HOMEMAKER: 'homemaker',
} as const
export type VariantIds = (typeof VariantIds)[keyof typeof VariantIds]
export const OzaProductCodes = {
  OzaSmart: 'CURNEW',
  OzaSalaried: 'CURSMT',
  OzaSavings: 'SAVOZA',
  OzaSimple: 'CURBZ1',
} as const
export const DesignationCategoryForAdjust = {
  GREEN: 'GREEN',
  BLUE: 'BLUE',
  OTHERS: 'OTHERS',
} as const
export const EfrJourneyTypes = {
  POST_LOGIN: 'POST_LOGIN',
  POST_LOGIN_VISA: 'POST_LOGIN_VISA',
  POST_LOGIN_PASSPORT: 'POST_LOGIN_PASSPORT',
  EXISTING_FULFILLMENT: 'EXISTING_FULFILLMENT',
  STP: 'STP',
} as const
export type EfrJourneyTypes = (typeof EfrJourneyTypes)[keyof typeof EfrJourneyTypes]
export const DocsToUpload = {
  PASSPORT: 'PASSPORT',
  VISA: 'VISA',
} as const
export type DocsToUpload = (typeof DocsToUpload)[keyof typeof DocsToUpload]
export const ApplicationStatus = {
  IN_PROCESS: 'In Process',
  APPROVED: 'Approved',
} as const
/** The visit source of a customer who came without a referrer. */
export const DIRECT = 'Direct'
