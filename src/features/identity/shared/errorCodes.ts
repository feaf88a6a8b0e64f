// The error codes of the identity service that the journeys handle.
import { EfrMoengageEvents } from '@/core/analytics/onboardingEvents'
import { namedCodes } from '@/core/utils/namedCodes'

/** Technical failures, which have nothing to do with the applicant. */
export const EFRGeneralCodes = namedCodes(
  'E_INTERNAL_SERVER_ERROR',
  'SYSTEM_ERROR',
  'GENERATION_ERROR',
  'INVALID_REQUEST',
)
export const EFROCRAPIErrorCodes = namedCodes(
  'E_INVALID_OCR_EID_EXPIRED',
  'E_INVALID_OCR_EID_MINOR',
  'E_UNDER_18',
  'E_ABOVE_65',
  'E_UNDER_12',
  'E_ABOVE_17',
  'E_INVALID_OCR_BLANK',
  'E_OCR_UNABLE_TO_PROCESS',
  'E_JOURNEY_ACCOUNT_BLACKLISTED',
  'E_JOURNEY_ACCOUNT_ALREADY_EXIST',
  'E_JOURNEY_REGESTED_MOBILE_MISMATCH',
  'E_DOCUMENT_MISMATCH',
)
export const EFRInfoErrorCodes = namedCodes(
  'E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER',
  'E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED',
  'E_CREATE_USERNAME_FAILED',
)
export const EFRPostLoginAPICodes = namedCodes('E_JOURNEY_OZA_NOT_ALLOWED')
export const EFROTPGenerationErrors = namedCodes(
  'E_MAX_LIMIT_OTP_REGENERATE_EXCEEDED',
  'E_OTP_REGENERATION_NOT_ALLOWED',
)
export const EFROTPValidationErrors = namedCodes('E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED', 'INVALID_OTP')
export const ERFLivenessCheckCodes = namedCodes(
  'E_EFR_LIVELINESS_NO_MATCH',
  'E_EFR_LIVELINESS_NO_MATCH_STOP',
  'E_EFR_TECHNICAL_ERROR',
  'E_EFR_INPUT_VALIDATION_FAILED',
)
export const EfrErrorCodes = namedCodes('LIVENESS_CHECK_FAILED', 'LIVENESS_CHECK_MAX_RETRIES')
export const EtbChildOnboardingErrorCodes = namedCodes(
  'E_INVALID_OCR_AGE_UNDER_12',
  'E_INVALID_OCR_AGE_ABOVE_17',
  'E_OZA_PIM_ELIGIBILITY_CHECK',
)
export const MoengageErroCodeSuffix = namedCodes('Others')

/** The texts of each code. `stop` ends the journey. */
export const errorTexts: Record<string, [texts: `codes.oza.shared.errors.${string}`, ending?: 'stop']> = {
  [EFROCRAPIErrorCodes.E_INVALID_OCR_EID_EXPIRED]: ['codes.oza.shared.errors.expired'],
  [EFROCRAPIErrorCodes.E_INVALID_OCR_BLANK]: ['codes.oza.shared.errors.unreadable'],
  [EFROCRAPIErrorCodes.E_OCR_UNABLE_TO_PROCESS]: ['codes.oza.shared.errors.unreadable'],
  [EFROCRAPIErrorCodes.E_DOCUMENT_MISMATCH]: ['codes.oza.shared.errors.notYours'],
  [EFROCRAPIErrorCodes.E_UNDER_18]: ['codes.oza.shared.errors.underAge', 'stop'],
  [EFROCRAPIErrorCodes.E_INVALID_OCR_EID_MINOR]: ['codes.oza.shared.errors.underAge', 'stop'],
  [EFROCRAPIErrorCodes.E_ABOVE_65]: ['codes.oza.shared.errors.branch', 'stop'],
  [EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_ALREADY_EXIST]: ['codes.oza.shared.errors.customerAlready', 'stop'],
  [EFROCRAPIErrorCodes.E_JOURNEY_REGESTED_MOBILE_MISMATCH]: ['codes.oza.shared.errors.otherMobile', 'stop'],
  [EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_BLACKLISTED]: ['codes.oza.shared.errors.branch', 'stop'],
  [EFRInfoErrorCodes.E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER]: ['codes.oza.shared.errors.branch', 'stop'],
  [EFRInfoErrorCodes.E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED]: ['codes.oza.shared.errors.branch', 'stop'],
  [EFRPostLoginAPICodes.E_JOURNEY_OZA_NOT_ALLOWED]: ['codes.oza.shared.errors.branch', 'stop'],
  [EFROTPGenerationErrors.E_MAX_LIMIT_OTP_REGENERATE_EXCEEDED]: ['codes.oza.shared.errors.codeLocked', 'stop'],
  [EFROTPGenerationErrors.E_OTP_REGENERATION_NOT_ALLOWED]: ['codes.oza.shared.errors.codeLocked', 'stop'],
  [EFROTPValidationErrors.E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED]: ['codes.oza.shared.errors.codeLocked', 'stop'],
  [EFROTPValidationErrors.INVALID_OTP]: ['codes.oza.shared.errors.codeLocked', 'stop'],
}

/** Codes with which the bank refuses an order, whatever the HTTP status. */
export const refusals = Object.keys(errorTexts)

/** Whether the document or its holder is refused, as opposed to a document that couldn't be read. */
export const refusesDocument = (code: string) =>
  code in errorTexts && errorTexts[code]?.[0] !== 'codes.oza.shared.errors.unreadable'

const { E_UNDER_18, E_ABOVE_65, E_INVALID_OCR_EID_MINOR, ...ocr } = EFROCRAPIErrorCodes
const among =
  (...list: string[]) =>
  (code = '') =>
    list.includes(code)
const isAgeError = among(E_UNDER_18, E_ABOVE_65, E_INVALID_OCR_EID_MINOR)
const isReused = among(ocr.E_JOURNEY_ACCOUNT_ALREADY_EXIST, ocr.E_JOURNEY_REGESTED_MOBILE_MISMATCH)

/** Whether the customer can't open an account in the app. */
export const handleL3ErrorCode = among(
  EFRInfoErrorCodes.E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER,
  ocr.E_JOURNEY_ACCOUNT_BLACKLISTED,
  EFRPostLoginAPICodes.E_JOURNEY_OZA_NOT_ALLOWED,
)

export function getMoengageErrorEventName(code?: string) {
  if (isAgeError(code)) return EfrMoengageEvents.Oza_EFROnboarding_InvalidAgeError
  if (handleL3ErrorCode(code)) return EfrMoengageEvents.Oza_EFROnboarding_L3Error
  return isReused(code) ? EfrMoengageEvents.Oza_EFROnboarding_EIDReuseError : EfrMoengageEvents.Oza_EFROnboarding_Error
}

export function getPostLoginMoengageErrorEventName(code?: string) {
  if (isAgeError(code)) return EfrMoengageEvents.Oza_EFRPostLogin_InvalidAgeError
  return handleL3ErrorCode(code) ? EfrMoengageEvents.Oza_EFRPostLogin_L3Error : EfrMoengageEvents.Oza_EFRPostLogin_Error
}
