import { translate } from '@/core/i18n/texts'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_DASHBOARD,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_ONBOARDING_ERROR_SCREEN,
} from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import { isLoggedIn } from '@/core/network/tokens'
import type { ApiFailure } from '@/core/state/requestState'
import {
  EFRInfoErrorCodes,
  EFROCRAPIErrorCodes,
  EFROTPGenerationErrors,
  EFROTPValidationErrors,
  EFRPostLoginAPICodes,
  handleL3ErrorCode,
} from './errorCodes'
import '../faceCheck/texts'
import './texts'

/** The texts of each code, and whether the journey ends with it. */
const known: Record<string, [texts: string, ending?: 'stop']> = {
  [EFROCRAPIErrorCodes.E_INVALID_OCR_EID_EXPIRED]: ['expired'],
  [EFROCRAPIErrorCodes.E_INVALID_OCR_BLANK]: ['unreadable'],
  [EFROCRAPIErrorCodes.E_OCR_UNABLE_TO_PROCESS]: ['unreadable'],
  [EFROCRAPIErrorCodes.E_DOCUMENT_MISMATCH]: ['notYours'],
  [EFROCRAPIErrorCodes.E_UNDER_18]: ['underAge', 'stop'],
  [EFROCRAPIErrorCodes.E_INVALID_OCR_EID_MINOR]: ['underAge', 'stop'],
  [EFROCRAPIErrorCodes.E_ABOVE_65]: ['branch', 'stop'],
  [EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_ALREADY_EXIST]: ['customerAlready', 'stop'],
  [EFROCRAPIErrorCodes.E_JOURNEY_REGESTED_MOBILE_MISMATCH]: ['otherMobile', 'stop'],
  [EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_BLACKLISTED]: ['branch', 'stop'],
  [EFRInfoErrorCodes.E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER]: ['branch', 'stop'],
  [EFRInfoErrorCodes.E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED]: ['branch', 'stop'],
  [EFRPostLoginAPICodes.E_JOURNEY_OZA_NOT_ALLOWED]: ['branch', 'stop'],
  [EFROTPGenerationErrors.E_MAX_LIMIT_OTP_REGENERATE_EXCEEDED]: ['codeLocked', 'stop'],
  [EFROTPGenerationErrors.E_OTP_REGENERATION_NOT_ALLOWED]: ['codeLocked', 'stop'],
  [EFROTPValidationErrors.E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED]: ['codeLocked', 'stop'],
  [EFROTPValidationErrors.INVALID_OTP]: ['codeLocked', 'stop'],
}

/** Whether the code speaks against the document or its holder, and not just of a reading that failed. */
export const refusesDocument = (code: string) => code in known && known[code]?.[0] !== 'unreadable'

type Options = {
  /** Runs when the customer has read the message. */
  onDismiss?: () => void
  /** Where a stop leads; the sign-in or the home when left out. */
  route?: RouteName
  /** Stops whatever the code. */
  force?: boolean
}

/** Tells why a step has failed, and leads back to it or out of the journey. */
export function handleEFRError(error: ApiFailure, { onDismiss, route, force = false }: Options = {}) {
  const code = error.errorCode ?? ''
  const [own = 'generic', ending] = known[code] ?? []
  const texts = force && !ending ? 'attemptsUsed' : own
  const stop = force || Boolean(ending)
  navigate(ROUTE_ONBOARDING_ERROR_SCREEN, {
    headerLabel: translate(`codes.oza.shared.errors.${texts}.errorMessage`),
    infoLabel: translate(`codes.oza.shared.errors.${texts}.errorDetails`),
    buttonLabel: translate(stop ? 'codes.oza.shared.close' : 'kit.tryAgain'),
    warning: !stop,
    l3error: handleL3ErrorCode(code),
    errorResponse: error,
    onPress: () => {
      onDismiss?.()
      if (!stop) return goBackToPreviousRoute()
      navigate(route ?? (isLoggedIn() ? ROUTE_DASHBOARD : ROUTE_LOGIN_SETUP_USERNAME))
    },
  })
}

const tell = (error: ApiFailure) => handleEFRError(error)

/** The handlers of a step that only replaces what was saved before, and so may be sent again after a lost answer. */
export const repeatable = { onError: tell, onLost: tell }
