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
  /** Called when the customer closes the message. */
  onDismiss?: () => void
  /** The route after an error that ends the journey. Defaults to the sign-in or the home page. */
  route?: FreeRoute
  /** Ends the journey whatever the code. */
  force?: boolean
}

/** Shows why a step has failed. The message leads back to the step or out of the journey. */
export function handleEFRError(error: ApiFailure, { onDismiss, route, force = false }: Options = {}) {
  const code = error.errorCode ?? ''
  // Without a code there was no response.
  const [own = code ? 'codes.oza.shared.errors.refused' : 'codes.oza.shared.errors.generic', ending] =
    errorTexts[code] ?? []
  const texts = force && !ending ? 'codes.oza.shared.errors.attemptsUsed' : own
  const stop = force || Boolean(ending)
  // The account may be open without a login.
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

const showError = (error: ApiFailure) => handleEFRError(error)

/** Handlers for a step that only overwrites earlier data, so it can be repeated after a lost response. */
export const repeatable = { onError: showError, onLost: showError }
