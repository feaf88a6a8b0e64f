import { AndroidDeviceType } from './deviceInfo'
import * as phone from './phone'

export const hasGoogleMobileServices = (): Promise<boolean> => phone.hasGms()
export const hasHuaweiMobileServices = (): Promise<boolean> => phone.hasHms()

export async function getAndroidDeviceType(): Promise<AndroidDeviceType> {
  if (await hasGoogleMobileServices().catch(() => false)) return AndroidDeviceType.GMS_DEVICE
  if (await hasHuaweiMobileServices().catch(() => false)) return AndroidDeviceType.HMS_DEVICE
  return AndroidDeviceType.NOT_SET
}

/** The install referrer. Empty if the store provides none. */
export async function getReferer(): Promise<string> {
  try {
    const referrer = await phone.getInstallReferrer()
    return referrer === 'unknown' ? '' : (referrer ?? '')
  } catch {
    return ''
  }
}
