import type { TFunction } from 'i18next'
import {
  ROUTE_CARD_AUTH,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
} from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { UploadImageType } from '@/core/utils/documents'
import { getAccountCreatedLabel } from '../product/links'
import { errorIdOf } from './errorIdOf'

export type AnalyticsInfo = Partial<
  Record<'JourneySection' | 'ScreenName' | 'EventError' | 'EventErrorType' | 'eventName', string>
>

export type ErrorPageParams = {
  errorMessage?: string
  errorDetails?: string
  buttonLabel?: string
  analyticsInfo?: AnalyticsInfo
  hideLeft?: boolean
  /** What the button does; the first one that is given. */
  onClick?: () => void
  goBack?: boolean
  navStack?: RouteName[]
  navigationLabel?: RouteName
}

/** The key of a refusal's texts, and its way on where that is not the welcome screen. */
type Telling = [key: string, wayOn?: 'signIn' | 'register' | 'back']

const unableToContinue: Telling = ['unableToContinue']
const unreadable: Telling = ['unableToReadOcr', 'back']

const tellings: Record<string, Telling> = {
  // Whoever stopped between the new account and its login comes back to this.
  E_CASA_COMPLETED_STATUS_NOT_ALLOWED: ['applicationCompleted', 'register'],
  E_CASA_JOURNEY_NOT_ALLOWED: ['productAlreadyApplied'],
  E_CASA_JOURNEY_ACC_ALREADY_HOLD: ['alreadyHaveSameAccountCasa', 'signIn'],
  E_JOURNEY_ACCOUNT_ALREADY_EXIST: ['alreadyHaveSameAccount', 'signIn'],
  E_JOURNEY_INVALID_SELECTED_PRODUCT: unableToContinue,
  E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER: unableToContinue,
  E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED: unableToContinue,
  E_JOURNEY_OZA_NOT_ALLOWED: unableToContinue,
  E_JOURNEY_GOLD_NOT_ALLOWED: unableToContinue,
  E_JOURNEY_ACCOUNT_BLACKLISTED: unableToContinue,
  E_JOURNEY_REGESTED_MOBILE_INVALID: unableToContinue,
  E_CASA_DUPLICATE_EMAIL_FOUND: ['duplicateEmailFound'],
  E_JOURNEY_REGESTED_MOBILE_MISMATCH: ['mobileNumberUpdateRequired', 'signIn'],
  E_CASA_DUPLICATE_MOBILE_FOUND: ['duplicateMobileNoFound', 'signIn'],
  E_INVALID_OCR_PASSPORT_EID_MISSMATCH: ['passportEidMismatch', 'back'],
  E_INVALID_OCR_INCOMPLETE: unreadable,
  E_INVALID_OCR_BLANK: unreadable,
  E_INVALID_OCR_EID: unreadable,
  E_OCR_UNABLE_TO_PROCESS: unreadable,
  E_INVALID_OCR_EID_EXPIRED: ['eidExpired', 'back'],
  E_INVALID_OCR_EID_MINOR: ['minimumAgeNotMet'],
  E_CASA_ISLAMIC_BUSINESS_IND_NOT_ALLOWED: ['casaIslamicBusinessNotAllowed'],
  E_CASA_CONV_BUSINESS_IND_NOT_ALLOWED: ['casaConvBusinessNotAllowed'],
  E_CASA_JOURNEY_CIF_ALREADY_EXIST: ['cifBlockedError'],
  E_CASA_SLOT_NOT_AVAILABLE: ['slotTaken', 'back'],
}

/** Codes that say by themselves that the application was refused. */
export const refusalCodes = Object.keys(tellings)

const beyondWelcome: Record<string, RouteName[]> = {
  signIn: [ROUTE_LOGIN_SETUP_USERNAME],
  register: [ROUTE_CARD_AUTH],
}

export const refusalWith = (errorId: string): ApiFailure => ({ data: { errorId } })

function tellingOf(failure?: ApiFailure): Telling {
  const errorId = errorIdOf(failure)
  // What the bank has not refused may be tried again.
  if (failure && !errorId) return ['notAnswered', 'back']
  const telling = tellings[errorId] ?? ['backendError']
  if (telling !== unreadable || !failure?.uploadType) return telling
  return [failure.uploadType === UploadImageType.EID ? 'unableToReadEidOcr' : 'unableToReadPassportOcr', 'back']
}

/** The error page for a failure, to which a step may have added `uploadType` and `productLabel`. */
export function getCommonError(t: TFunction, failure?: ApiFailure, analyticsInfo: AnalyticsInfo = {}): ErrorPageParams {
  const [key, wayOn] = tellingOf(failure)
  const productLabel = getAccountCreatedLabel(t, String(failure?.productLabel ?? ''))
  return {
    errorMessage: t(`codes.casa.onboarding.errors.${key}.errorMessage`),
    errorDetails: t(`codes.casa.onboarding.errors.${key}.errorDetails`, { productLabel }),
    buttonLabel: t(`codes.casa.onboarding.errors.${key}.buttonLabel`),
    navStack: [ROUTE_NEW_OR_EXISTING_USER_SCREEN, ...(beyondWelcome[wayOn ?? ''] ?? [])],
    goBack: wayOn === 'back',
    analyticsInfo: { ...analyticsInfo },
  }
}

/** The error page for a one-time password that can't be entered any more. */
export function getErrorInfo(t: TFunction, errorCode: string, journeySection: string): ErrorPageParams {
  const isSendingLocked = errorCode === 'E_MAX_LIMIT_OTP_REGENERATE_EXCEEDED'
  if (!isSendingLocked && !['INVALID_OTP', 'E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED'].includes(errorCode))
    return getCommonError(t, refusalWith(errorCode))
  return {
    errorMessage: t('codes.casa.onboarding.errors.invalidOtpEnteredMultipleTimes'),
    errorDetails: isSendingLocked
      ? t('codes.casa.onboarding.errors.invalidOtpEnteredMultipleTimesLockedDetails')
      : t('codes.casa.onboarding.errors.invalidOtpEnteredMultipleTimesDetails'),
    analyticsInfo: {
      JourneySection: journeySection,
      ScreenName: 'Error',
      EventError: 'PageLoaded',
      eventName: isSendingLocked ? 'CASA_OTP_Error_Loaded_UnableToContinue' : 'CASA_OTP_Error_Loaded_LockedOutError',
    },
  }
}
