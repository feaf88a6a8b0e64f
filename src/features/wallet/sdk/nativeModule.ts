import { NativeModules } from 'react-native'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import type { VevoSdkModule } from './types'

const native: VevoSdkModule | undefined = NativeModules.VevoSdk

async function scanQrCode(text: '') {
  const code = await openPhoneWindow(() => native!.scanQrCode(text))
  if (!code) throw new Error('QR_SCANNING_CANCELLED')
  return code
}

/**
 * The provider's SDK. It is undefined in a build without it, which then has no wallet. Its scanner is a native window.
 */
export const VevoSdk: VevoSdkModule | undefined = native && Object.assign(Object.create(native), { scanQrCode })
