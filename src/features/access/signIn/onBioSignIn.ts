import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { authenticate } from '@/core/device/biometrics'
import type { DeviceInfo } from '@/core/device/deviceInfo'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import type { SignInRequest } from '@/core/session/sessionActions'

/** Asks for the customer's finger or face. Whoever isn't recognised goes on with user name and password. */
export async function isRecognised(navigation: Navigate) {
  const { success, error = '' } = await authenticate().catch(() => ({ success: false, error: '' }))
  if (['authentication_failed', 'lockout', 'user_fallback'].includes(error))
    navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME, { BioSignIn: true })
  return success
}

/** Signs in with the secret that this phone is registered by. */
export async function onBioSignIn(
  enabled = true,
  deviceInfo: Partial<Pick<DeviceInfo, 'deviceId'>> = {},
  signIn: (request: SignInRequest) => void,
  navigation: Navigate,
  isSuppressed: boolean,
  secret: string,
) {
  // Until the secret has been read: the bank would refuse an empty one, and the registration would be given up.
  if (isSuppressed || !secret) return
  reportClick(ClickEventCodes.USE_BIOMETRIC)
  if (await isRecognised(navigation))
    signIn({ deviceId: deviceInfo.deviceId ?? '', secret, authType: 'BIO', ent: { enabled } })
}
