import { PermissionsAndroid, Platform } from 'react-native'
import type { Dispatch } from 'redux'
import { getBiometricProfile } from '@/core/device/biometrics'
import { setBiometricInfo } from '@/core/device/deviceActions'
import { followSession } from '@/core/network/tokens'
import { sendRequest, type Read } from '@/core/state/defineRequest'
import { type InitVevoConfig, setInitError, setVevoStatusConfig } from '../sdk/init'
import { getVevoWalletState } from '../sdk/requests'
import { signIn, startSdk } from '../sdk/session'
import type { VevoInitErrors } from '../sdk/vevoEnums'
import { vevoSdk } from '../sdk/vevoSdk'
import { getJwtTokenForVevo } from '../shared/channel'
import { setVevoDfp } from '../state'

/** On Android the SDK's device fingerprint needs the phone's state. Without the permission, the SDK itself refuses. */
const mayReadPhoneState = async () =>
  Platform.OS !== 'android' || (await PermissionsAndroid.request('android.permission.READ_PHONE_STATE')) === 'granted'

/** Starts the SDK step by step. A failed step is stored and ends the start-up. */
export async function startVevo(dispatch: Dispatch) {
  const hasSessionEnded = followSession()
  let reason: VevoInitErrors = 'ERROR_INIT_SDK_CALL'

  async function step<Result>(ifFailed: VevoInitErrors, work: () => Promise<Result>) {
    reason = ifFailed
    const result = await work()
    // The result must not reach the next customer.
    if (hasSessionEnded()) throw new Error('The session has ended.')
    return result
  }
  const record = (flag: keyof InitVevoConfig) => dispatch(setVevoStatusConfig({ [flag]: true }))

  async function responseOf<Payload, Response>(read: Read<Payload, Response>, payload: Payload) {
    const outcome = await sendRequest(dispatch, read, payload, { handleInlineError: true })
    if (!outcome.ok) throw outcome.error
    return outcome.response
  }

  try {
    // A sign-out clears the biometric data from the store.
    dispatch(setBiometricInfo(await getBiometricProfile()))
    if (await mayReadPhoneState()) record('androidPhoneStatePermission')

    await step('ERROR_INIT_SDK_CALL', startSdk)
    record('initSdk')
    const dfp = await step('ERROR_GET_DFP', vevoSdk.getDfp)
    dispatch(setVevoDfp(dfp))
    record('gotDfp')
    const token = await step('ERROR_GET_JWT_TOKEN', () => responseOf(getJwtTokenForVevo, dfp))
    await step('ERROR_SET_AUTH_TOKEN', () => signIn(token))
    record('setAuthToken')
    await step('ERROR_GET_WALLET_STATE', () => responseOf(getVevoWalletState, undefined))
    record('gotWalletState')
  } catch {
    if (!hasSessionEnded()) dispatch(setInitError(reason))
  }
}
