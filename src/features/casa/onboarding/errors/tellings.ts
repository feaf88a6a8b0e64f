/** The text section of a refusal, and where its button leads. Defaults to the welcome screen. */
export type Telling = [texts: `codes.casa.onboarding.errors.${string}`, wayOn?: 'signIn' | 'register' | 'back']

/**
 * Shared by the refusals that get the same general wording. It names no way on, so the button
 * leads to the welcome screen.
 */
const unableToContinue: Telling = ['codes.casa.onboarding.errors.unableToContinue']
/**
 * tellingOf recognises this very array and swaps in the wording for an Emirates ID or a passport
 * when it knows the upload type. Entries must refer to this constant, because an equal copy would
 * keep the neutral text. 'back' returns the customer to the previous screen for another try.
 */
export const unreadable: Telling = ['codes.casa.onboarding.errors.unableToReadOcr', 'back']

/**
 * Keyed by the service's errorId, spelling included. The type promises a Telling for any string,
 * yet an unlisted code yields undefined, which is why tellingOf needs its fallback. Each section
 * named here needs an errorMessage, an errorDetails and a buttonLabel, because getCommonError
 * appends those names. For example, E_CASA_DUPLICATE_MOBILE_FOUND leads to the username screen
 * above the welcome screen, while E_CASA_DUPLICATE_EMAIL_FOUND, with no second item, leads to the
 * welcome screen alone. A code added here also joins refusalCodes.
 */
export const tellings: Record<string, Telling> = {
  // The account is open, but the customer left before creating a login.
  E_CASA_COMPLETED_STATUS_NOT_ALLOWED: ['codes.casa.onboarding.errors.applicationCompleted', 'register'],
  E_CASA_JOURNEY_NOT_ALLOWED: ['codes.casa.onboarding.errors.productAlreadyApplied'],
  E_CASA_JOURNEY_ACC_ALREADY_HOLD: ['codes.casa.onboarding.errors.alreadyHaveSameAccountCasa', 'signIn'],
  E_JOURNEY_ACCOUNT_ALREADY_EXIST: ['codes.casa.onboarding.errors.alreadyHaveSameAccount', 'signIn'],
  E_JOURNEY_INVALID_SELECTED_PRODUCT: unableToContinue,
  E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER: unableToContinue,
  E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED: unableToContinue,
  E_JOURNEY_OZA_NOT_ALLOWED: unableToContinue,
  E_JOURNEY_GOLD_NOT_ALLOWED: unableToContinue,
  E_JOURNEY_ACCOUNT_BLACKLISTED: unableToContinue,
  E_JOURNEY_REGESTED_MOBILE_INVALID: unableToContinue,
  E_CASA_DUPLICATE_EMAIL_FOUND: ['codes.casa.onboarding.errors.duplicateEmailFound'],
  E_JOURNEY_REGESTED_MOBILE_MISMATCH: ['codes.casa.onboarding.errors.mobileNumberUpdateRequired', 'signIn'],
  E_CASA_DUPLICATE_MOBILE_FOUND: ['codes.casa.onboarding.errors.duplicateMobileNoFound', 'signIn'],
  E_INVALID_OCR_PASSPORT_EID_MISSMATCH: ['codes.casa.onboarding.errors.passportEidMismatch', 'back'],
  E_INVALID_OCR_INCOMPLETE: unreadable,
  E_INVALID_OCR_BLANK: unreadable,
  E_INVALID_OCR_EID: unreadable,
  E_OCR_UNABLE_TO_PROCESS: unreadable,
  E_INVALID_OCR_EID_EXPIRED: ['codes.casa.onboarding.errors.eidExpired', 'back'],
  E_INVALID_OCR_EID_MINOR: ['codes.casa.onboarding.errors.minimumAgeNotMet'],
  E_CASA_ISLAMIC_BUSINESS_IND_NOT_ALLOWED: ['codes.casa.onboarding.errors.casaIslamicBusinessNotAllowed'],
  E_CASA_CONV_BUSINESS_IND_NOT_ALLOWED: ['codes.casa.onboarding.errors.casaConvBusinessNotAllowed'],
  E_CASA_JOURNEY_CIF_ALREADY_EXIST: ['codes.casa.onboarding.errors.cifBlockedError'],
  E_CASA_SLOT_NOT_AVAILABLE: ['codes.casa.onboarding.errors.slotTaken', 'back'],
}

/** With one of these codes, the application was definitely refused. */
export const refusalCodes = Object.keys(tellings)
