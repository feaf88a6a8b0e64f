import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { errorFloatingMessage } from '@/core/components/banners/floatingMessages'
import { authenticate } from '@/core/device/biometrics'
import type { DeviceInfo } from '@/core/device/deviceInfo'
import { translate } from '@/core/i18n/texts'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import type { SignInRequest } from '@/core/session/sessionActions'
import { dispatch } from '@/core/state/store'

/**
 * Asks for a finger or face and returns the secret that this phone is registered with. If that fails, it opens the
 * sign-in by user name and password.
 */
export async function recognise(navigation: Navigate) {
  const { success, secret, error = '' } = await authenticate()
  if (success) return secret
  if (['lost', 'authentication_failed', 'lockout', 'not_available'].includes(error))
    navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME, { BioSignIn: true })
  if (error === 'lost') errorFloatingMessage(dispatch, translate('codes.apiCodes.BIO_LOGIN_10000'), true)
}

/** Signs in with the secret that this phone is registered with. */
export async function onBioSignIn(
  enabled = true,
  deviceInfo: Partial<Pick<DeviceInfo, 'deviceId'>> = {},
  signIn: (request: SignInRequest) => void,
  navigation: Navigate,
  isSuppressed: boolean,
) {
  if (isSuppressed) return
  reportClick(ClickEventCodes.USE_BIOMETRIC)
  const secret = await recognise(navigation)
  if (secret) signIn({ deviceId: deviceInfo.deviceId ?? '', secret, authType: 'BIO', ent: { enabled } })
}
