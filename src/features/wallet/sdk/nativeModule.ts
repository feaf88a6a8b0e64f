import { NativeModules } from 'react-native'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import type { VevoSdkModule } from './types'

const native: VevoSdkModule | undefined = NativeModules.VevoSdk

async function scanQrCode(text: '') {
  const code = await openPhoneWindow(() => native!.scanQrCode(text))
  if (!code) throw new Error('QR_SCANNING_CANCELLED')
  return code
}

/** Where the provider's SDK plugs in. A build without it has no wallet. Its scanner is a window of the phone's own. */
export const VevoSdk: VevoSdkModule | undefined = native && Object.assign(Object.create(native), { scanQrCode })
