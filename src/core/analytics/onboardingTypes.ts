/** Names of the account-opening journeys that analytics and their screens share. */

export enum VariantIds {
  GENERIC = 'generic',
  STUDENT = 'student',
  HOMEMAKER = 'homemaker',
}
export enum OzaProductCodes {
  OzaSmart = 'CURNEW',
  OzaSalaried = 'CURSMT',
  OzaSavings = 'SAVOZA',
  OzaSimple = 'CURBZ1',
}
export enum DesignationCategoryForAdjust {
  GREEN = 'GREEN',
  BLUE = 'BLUE',
  OTHERS = 'OTHERS',
}
export enum EfrJourneyTypes {
  POST_LOGIN = 'POST_LOGIN',
  POST_LOGIN_VISA = 'POST_LOGIN_VISA',
  POST_LOGIN_PASSPORT = 'POST_LOGIN_PASSPORT',
  EXISTING_FULFILLMENT = 'EXISTING_FULFILLMENT',
  STP = 'STP',
}
export enum DocsToUpload {
  PASSPORT = 'PASSPORT',
  VISA = 'VISA',
}
export enum ApplicationStatus {
  IN_PROCESS = 'In Process',
  APPROVED = 'Approved',
}
/** The visit source of a customer who came without a referrer. */
export const DIRECT = 'Direct'
