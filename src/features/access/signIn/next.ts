import { type NavigationAction, StackActions } from '@react-navigation/native'
import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { type DeepLinkTarget, getNestedNavigators } from '@/core/navigation/deepLinks'
import {
  BIOMETRIC_SCREEN,
  NAVIGATOR_BIOMETRIC_REGISTER,
  NAVIGATOR_POST_LOGIN,
  ROUTE_DASHBOARD,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
  ROUTE_NOTIFICATION_PERMISSION,
  ROUTE_TnC,
} from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { isRouteDeclared } from '@/core/navigation/screens'
import { showMessage } from '@/core/navigation/showMessage'
import { clearAuth } from '@/core/network/tokens'
import { clearSession, type SignInResponse } from '@/core/session/sessionActions'
import { clearDeepLinkObj } from '@/core/state/appActions'
import { dispatch } from '@/core/state/store'
import type { Translate } from '@/core/utils/errorTexts'
import { BIOMETRIC_USAGE_VARIANT } from '../types'
import type { BiometricInfo } from './components/BiometricCallOuts'

export type OnAccepted = (accepted: { tncVersion: string }) => void

type Situation = {
  data?: Pick<SignInResponse, 'custtnc' | 'custbio'>
  navigation: Navigate & { dispatch: (action: NavigationAction) => void }
  callBacks?: { onTnCAccepted?: OnAccepted; onBioTnCAccepted?: OnAccepted }
  biometric?: BiometricInfo
  deviceInfo?: { firstTime?: boolean | '' }
  isNotiPermissionVisible?: boolean
  /** The terms of a first sign-in have been accepted a moment ago. */
  firstTimeAccepted?: boolean
  deeplinkInitialObj?: DeepLinkTarget | null
  header?: object
}

/** Takes a customer who has just signed in to where he or she has to go first; home when nothing is left to settle. */
export function next(situation: Situation, t: Translate) {
  const { data = {}, navigation, callBacks = {}, biometric = {}, deviceInfo = {}, header = {} } = situation
  const { custtnc = {}, custbio = {} } = data
  const hasBiometrics = !custbio.error && Boolean(biometric.enrolled && biometric.support)

  if (custtnc.error && !custtnc.tncAlreadyAccepted) {
    clearAuth()
    dispatch(clearSession())
    showMessage(navigation, { ...termsError(t), navTo: ROUTE_NEW_OR_EXISTING_USER_SCREEN })
  } else if (!custtnc.error && (custtnc.tncChanged || (deviceInfo.firstTime && !situation.firstTimeAccepted)))
    navigation.navigate(ROUTE_TnC, {
      config: { onTnCAccepted: callBacks.onTnCAccepted, hideHeaderProgress: true, header },
    })
  else if (hasBiometrics && custbio.tncChanged && biometric.registered)
    navigation.dispatch(
      StackActions.push(ROUTE_TnC, {
        config: {
          tncType: 'biometric-login',
          onTnCAccepted: callBacks.onBioTnCAccepted,
          hideHeaderProgress: true,
          header,
        },
      }),
    )
  else if (
    hasBiometrics &&
    !biometric.registered &&
    (deviceInfo.firstTime || biometric.enableBiometric) &&
    isRouteDeclared(NAVIGATOR_BIOMETRIC_REGISTER)
  )
    navigation.navigate(NAVIGATOR_BIOMETRIC_REGISTER, {
      screen: BIOMETRIC_SCREEN,
      params: { biometricVariant: BIOMETRIC_USAGE_VARIANT.LOGIN },
    })
  else if (situation.deeplinkInitialObj?.journey) {
    const { deeplinkInitialObj: target } = situation
    navigation.dispatch(StackActions.replace(target.journey!, getNestedNavigators(target)))
    dispatch(clearDeepLinkObj())
  } else
    navigation.dispatch(
      StackActions.replace(situation.isNotiPermissionVisible ? ROUTE_NOTIFICATION_PERMISSION : NAVIGATOR_POST_LOGIN, {
        screen: ROUTE_DASHBOARD,
      }),
    )
}

/** What the message screen says when the terms could not be shown. */
export const termsError = (t: Translate): MessageScreenInfo => ({
  variant: 'error',
  heading: t('loginTncError.heading'),
  subHeading: t('loginTncError.subHeading'),
  btnText: t('loginTncError.backButton'),
  customerCare: false,
})
