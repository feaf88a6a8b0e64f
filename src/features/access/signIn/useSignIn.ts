import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { encrypt } from '@/core/crypto/encrypt'
import { clearBiometricRegistrationKey } from '@/core/device/biometrics'
import type { Translate } from '@/core/i18n/textKeys'
import { goBackToPreviousRoute } from '@/core/navigation/navigationService'
import {
  BIOMETRIC_SIGNIN,
  ROUTE_CARD_AUTH,
  ROUTE_CARD_AUTH_TMP_DBC,
  ROUTE_LOGIN_SETUP_USERNAME,
} from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { messageOf, showMessage } from '@/core/navigation/showMessage'
import { useBlockLeaving } from '@/core/navigation/leaveGuard'
import { clearAuth } from '@/core/network/tokens'
import {
  clearSession,
  requestQuickBalanceAccountClear,
  requestSignInClear,
  type SignInRequest,
  type SignInResponse,
} from '@/core/session/sessionActions'
import { resetError } from '@/core/state/globalActions'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { isE2 } from '@/core/utils/errorTexts'
import { AuthVariant, CardAuthType } from '../shared/types'
import { refusalOf } from './refusals'
import { signIn } from './state'

type Options = {
  navigation?: Navigate
  t?: Translate
  authType?: AuthVariant
  /** Called with the response of an accepted sign-in and the encrypted login id. */
  loggedIn?: (result: SignInResponse) => void
  /** The entered password no longer works, and the customer needs a new one. */
  needsNewPassword?: () => void
}

const nothing = {}
const untranslated: Translate = (key: string) => key

const loginIdOf = (request: SignInRequest) => ('loginId' in request ? request.loginId : '')

/** Signs a customer in and handles each refusal. */
export function useSignIn({ navigation, t = untranslated, authType, loggedIn, needsNewPassword }: Options = {}) {
  const dispatch = useDispatch()
  const { response, loading, error } = useAppSelector((state) => state.auth.signIn)
  const encrypted = useRef<{ loginId: string; identifier: string }>(undefined)

  const clear = () => {
    dispatch(clearSession())
    dispatch(requestSignInClear())
  }

  const explain = (failure: ApiFailure, target: MessageScreenInfo) => {
    clear()
    if (navigation) showMessage(navigation, { ...messageOf(t, failure, 'signin'), ...target })
  }

  const encryptedIdOf = (request: SignInRequest) => {
    const loginId = loginIdOf(request)
    if (encrypted.current?.loginId !== loginId) encrypted.current = { loginId, identifier: encrypt(loginId) }
    return encrypted.current.identifier
  }

  const accept = (result: SignInResponse, request: SignInRequest) => {
    // The app signs out when it goes to the background with quick balance open. That must not end this session.
    dispatch(requestQuickBalanceAccountClear())
    if (result.temporaryCredentials) {
      clear()
      navigation?.navigate(ROUTE_CARD_AUTH_TMP_DBC, { identifier: loginIdOf(request) })
    }
    if (!result.authenticated) return
    loggedIn?.({ ...result, identifier: encryptedIdOf(request) })
  }

  const refuse = async (failure: ApiFailure, { tell }: { tell: () => void }) => {
    if (!failure.errorCode) return tell()
    clearAuth()
    const wayBack: MessageScreenInfo = {
      navTo: authType === AuthVariant.SignInBio ? BIOMETRIC_SIGNIN : ROUTE_LOGIN_SETUP_USERNAME,
      navData: {},
    }
    const refusal = refusalOf(failure.errorCode)
    if (refusal === 'BIOMETRICS_LOST') {
      await clearBiometricRegistrationKey().catch(() => undefined)
      // The form that opens now must not show this error.
      clear()
      navigation?.navigate(ROUTE_LOGIN_SETUP_USERNAME)
      tell()
    } else if (refusal === 'SHOWN_ON_FORM' || isE2(failure)) tell()
    else if (refusal === 'NEW_PASSWORD') {
      needsNewPassword?.()
      explain(failure, {
        navTo: ROUTE_CARD_AUTH,
        navData: { type: CardAuthType.GENERATE_PASSWORD },
        btnText1: t('loginTncError.backButton'),
        onBtn1Press: goBackToPreviousRoute,
      })
    } else explain(failure, refusal === 'CUSTOMER_CARE' ? { ...wayBack, customerCare: true } : wayBack)
  }

  const { send, waiting } = useLazyRead(signIn, { onSuccess: accept, onError: refuse })
  // The response opens the next screen, so links have to wait until then.
  useBlockLeaving(waiting)

  return {
    signInRequest: (request: SignInRequest) => {
      // Clears the error of the previous attempt.
      dispatch(resetError())
      send(request)
      // Encrypts the id while the request is pending, so that it doesn't delay the home page.
      setTimeout(() => encryptedIdOf(request))
    },
    signInData: response ?? nothing,
    signInLoading: loading,
    signInError: error ?? nothing,
    clear,
  }
}
