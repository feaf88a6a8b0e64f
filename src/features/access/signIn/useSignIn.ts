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
  /** Gets the answer of a sign-in that the bank has accepted, with the login id encrypted. */
  loggedIn?: (answer: SignInResponse) => void
  /** The password that was typed opens nothing any more: the customer needs a new one. */
  needsNewPassword?: () => void
}

const nothing = {}
const untranslated: Translate = (key: string) => key

const loginIdOf = (request: SignInRequest) => ('loginId' in request ? request.loginId : '')

/** Signs a customer in and does what each refusal asks for. */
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

  const accept = (answer: SignInResponse, request: SignInRequest) => {
    // A look at the balances ends with a sign-out when the app is left: this session must outlive that.
    dispatch(requestQuickBalanceAccountClear())
    if (answer.temporaryCredentials) {
      clear()
      navigation?.navigate(ROUTE_CARD_AUTH_TMP_DBC, { identifier: loginIdOf(request) })
    }
    if (!answer.authenticated) return
    loggedIn?.({ ...answer, identifier: encryptedIdOf(request) })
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
      await clearBiometricRegistrationKey()
      // The form that opens now has nothing wrong in it.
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
  // Its answer leads on, wherever a link has led meanwhile.
  useBlockLeaving(waiting)

  return {
    signInRequest: (request: SignInRequest) => {
      // What was wrong with the last try is no longer of interest.
      dispatch(resetError())
      send(request)
      // The phone has time while the bank looks at the request, and none when the home is to open.
      setTimeout(() => encryptedIdOf(request))
    },
    signInData: response ?? nothing,
    signInLoading: loading,
    signInError: error ?? nothing,
    clear,
  }
}
