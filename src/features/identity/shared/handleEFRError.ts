import { translate } from '@/core/i18n/texts'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_DASHBOARD,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_ONBOARDING_ERROR_SCREEN,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import { isLoggedIn } from '@/core/network/tokens'
import type { ApiFailure } from '@/core/state/requestState'
import { openRegistration } from '@/features/casa/onboarding/navigation'
import { EFROCRAPIErrorCodes, errorTexts, handleL3ErrorCode } from './errorCodes'
import '../faceCheck/texts'
import './texts'

type Options = {
  /** Runs when the customer has read the message. */
  onDismiss?: () => void
  /** Where a stop leads; the sign-in or the home when left out. */
  route?: FreeRoute
  /** Stops whatever the code. */
  force?: boolean
}

/** Tells why a step has failed, and leads back to it or out of the journey. */
export function handleEFRError(error: ApiFailure, { onDismiss, route, force = false }: Options = {}) {
  const code = error.errorCode ?? ''
  // Without a code no answer came.
  const [own = code ? 'codes.oza.shared.errors.refused' : 'codes.oza.shared.errors.generic', ending] =
    errorTexts[code] ?? []
  const texts = force && !ending ? 'codes.oza.shared.errors.attemptsUsed' : own
  const stop = force || Boolean(ending)
  // Their account may be open and lack its login.
  const mayRegister = code === EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_ALREADY_EXIST && !isLoggedIn()
  navigate(ROUTE_ONBOARDING_ERROR_SCREEN, {
    headerLabel: translate(`${texts}.errorMessage`),
    infoLabel: translate(`${texts}.errorDetails`),
    buttonLabel: translate(mayRegister ? 'common.logIn' : stop ? 'common.close' : 'common.tryAgain'),
    secondary: mayRegister
      ? { label: translate('codes.oza.shared.createLogin'), onPress: openRegistration }
      : undefined,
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
