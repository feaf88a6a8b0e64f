/*
 * Turns a failure into the route params of the onboarding error page. tellingOf maps the refusal
 * code to a text section and a way on, and getCommonError translates that section and expresses
 * the way on as flags and a navigation stack. getErrorInfo words the one-time code limits itself
 * and hands any other code to getCommonError, wrapped by refusalWith.
 */
import type { Translate } from '@/core/i18n/textKeys'
import { ROUTE_LOGIN_SETUP_USERNAME, ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { CheckedRoute } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import type { ApiFailure } from '@/core/state/requestState'
import { UploadImageType } from '@/core/utils/documents'
import { getAccountCreatedLabel } from '../product/links'
import { errorIdOf } from './errorIdOf'
import { type Telling, tellings, unreadable } from './tellings'

type AnalyticsInfo = Partial<
  Record<'JourneySection' | 'ScreenName' | 'EventError' | 'EventErrorType' | 'eventName', string>
>

/**
 * Everything is optional, as the error page has generic texts and a default way on for whatever is
 * left out.
 */
export type ErrorPageParams = {
  errorMessage?: string
  errorDetails?: string
  buttonLabel?: string
  analyticsInfo?: AnalyticsInfo
  hideLeft?: boolean
  /** What the button does. If several are set, the first one wins. */
  onClick?: () => void
  goBack?: boolean
  register?: boolean
  /**
   * Tried after onClick, goBack and register.
   */
  navStack?: CheckedRoute[]
  /**
   * Used only when navStack is absent.
   */
  navigationLabel?: CheckedRoute
}

/**
 * Builds the shape that errorIdOf reads, so a problem found on the device is worded through the
 * same table as a refusal from the service.
 */
export const refusalWith = (errorId: string): ApiFailure => ({ data: { errorId } })

/**
 * Three cases fall outside the table: a failure without a code asks the customer to retry, while
 * an unknown code, or no failure at all, gives the general backendError without a way on.
 */
function tellingOf(failure?: ApiFailure): Telling {
  const errorId = errorIdOf(failure)
  // Not a refusal, so the customer may retry.
  if (failure && !errorId) return ['codes.casa.onboarding.errors.notAnswered', 'back']
  const telling = tellings[errorId] ?? ['codes.casa.onboarding.errors.backendError']
  // Compares by identity, so only entries that share the unreadable constant qualify.
  // E_INVALID_OCR_BLANK with an EID upload gives unableToReadEidOcr; without uploadType the
  // neutral text stays.
  if (telling !== unreadable || !failure?.uploadType) return telling
  return [
    failure.uploadType === UploadImageType.EID
      ? 'codes.casa.onboarding.errors.unableToReadEidOcr'
      : 'codes.casa.onboarding.errors.unableToReadPassportOcr',
    'back',
  ]
}

/** The error page for a failure. A step may add `uploadType` and `productLabel` to it. */
export function getCommonError(t: Translate, failure?: ApiFailure, analyticsInfo: AnalyticsInfo = {}): ErrorPageParams {
  // With wayOn undefined both flags are false, and the stack holds just the welcome screen.
  // 'signIn' puts the username screen on top of it. The stack is filled in for 'back' and
  // 'register' too, but the error page looks at those flags first.
  const [texts, wayOn] = tellingOf(failure)
  const productLabel = getAccountCreatedLabel(t, String(failure?.productLabel ?? ''))
  return {
    errorMessage: t(`${texts}.errorMessage`),
    errorDetails: t(`${texts}.errorDetails`, { productLabel }),
    buttonLabel: t(`${texts}.buttonLabel`),
    register: wayOn === 'register',
    navStack: [
      linkTo(ROUTE_NEW_OR_EXISTING_USER_SCREEN).route,
      ...(wayOn === 'signIn' ? [linkTo(ROUTE_LOGIN_SETUP_USERNAME).route] : []),
    ],
    goBack: wayOn === 'back',
    analyticsInfo: { ...analyticsInfo },
  }
}

/** The error page when no more codes can be sent or entered. */
export function getErrorInfo(t: Translate, errorCode: string, journeySection: string): ErrorPageParams {
  // Separates being unable to request another code from having entered wrong ones. Both share a
  // title but differ in details and analytics event.
  const isSendingLocked = errorCode === 'E_MAX_LIMIT_OTP_REGENERATE_EXCEEDED'
  if (!isSendingLocked && !['INVALID_OTP', 'E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED'].includes(errorCode))
    return getCommonError(t, refusalWith(errorCode))
  // Sets no way on and no button label, so the error page uses its generic label, its button calls
  // backToHomeScreen, and the contact options are shown.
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
