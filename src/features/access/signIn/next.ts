import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import type { Translate } from '@/core/i18n/textKeys'
import type { DeepLinkTarget } from '@/core/navigation/deepLinks'
import { completeSignIn } from '@/core/navigation/linking'
import {
  BIOMETRIC_SCREEN,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
  ROUTE_NOTIFICATION_PERMISSION,
  ROUTE_TnC,
} from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { clearAuth } from '@/core/network/tokens'
import { clearSession, type SignInResponse } from '@/core/session/sessionActions'
import { dispatch } from '@/core/state/store'
import { BIOMETRIC_USAGE_VARIANT } from '../shared/types'
import type { BiometricInfo } from './components/BiometricCallOuts'

export type OnAccepted = (accepted: { tncVersion: string }) => void

type Situation = {
  data?: Pick<SignInResponse, 'custtnc' | 'custbio'>
  navigation: Pick<Navigation, 'navigate' | 'push'>
  callBacks?: { onTnCAccepted?: OnAccepted; onBioTnCAccepted?: OnAccepted; onBioTnCDeclined?: () => void }
  biometric?: BiometricInfo
  deviceInfo?: { firstTime?: boolean }
  isNotiPermissionVisible?: boolean
  /** The customer has just accepted the terms of a first sign-in. */
  firstTimeAccepted?: boolean
  deeplinkInitialObj?: DeepLinkTarget | null
  header?: object
}

/** Opens the next screen after a sign-in: terms, biometrics or permissions if they are due, else the home page. */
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
    navigation.push(ROUTE_TnC, {
      config: {
        tncType: 'biometric-login',
        onTnCAccepted: callBacks.onBioTnCAccepted,
        onDecline: callBacks.onBioTnCDeclined,
        hideHeaderProgress: true,
        header,
      },
    })
  else if (hasBiometrics && !biometric.registered && (deviceInfo.firstTime || biometric.enableBiometric))
    navigation.navigate(BIOMETRIC_SCREEN, { biometricVariant: BIOMETRIC_USAGE_VARIANT.LOGIN })
  else if (situation.isNotiPermissionVisible && !situation.deeplinkInitialObj?.journey)
    navigation.navigate(ROUTE_NOTIFICATION_PERMISSION)
  else completeSignIn()
}

/** The message shown when the terms can't be loaded. */
export const termsError = (t: Translate): MessageScreenInfo => ({
  variant: 'error',
  heading: t('loginTncError.heading'),
  subHeading: t('loginTncError.subHeading'),
  btnText: t('loginTncError.backButton'),
  customerCare: false,
})
