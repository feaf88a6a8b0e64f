import { buildConfig } from '@/core/config/buildConfig'
import * as phone from './phone'
import { SecureStorageUtils } from './secureStorage'
import { FIRST_TIME_KEY } from './storageKeys'

export type DeviceInfo = {
  deviceDesc: string
  deviceId: string
  deviceName: string
  deviceType: string
  firstTime: boolean
  manufacturer: string
  brand: string
}

/** Which mobile services an Android phone has. */
export const AndroidDeviceType = { NOT_SET: 'NOT_SET', GMS_DEVICE: 'GMS_DEVICE', HMS_DEVICE: 'HMS_DEVICE' } as const
export type AndroidDeviceType = keyof typeof AndroidDeviceType

export const getUniqueId = (): Promise<string> => phone.getUniqueId()

/** The user agent of the platform's web views. iOS creates a web view for this, so don't call it at the app's start. */
export const getDeviceAgent = (): Promise<string> => phone.getUserAgent()

export const setFirstTime = (flag: boolean) => SecureStorageUtils.setValue(FIRST_TIME_KEY, String(flag))

/** Whether the app is new on this device. Also true if that can't be read. */
export async function getFirstTime(): Promise<boolean> {
  try {
    return (await SecureStorageUtils.getValue(FIRST_TIME_KEY)) !== 'false'
  } catch {
    return true
  }
}

/** Returns an empty record after an error. */
export async function getDeviceInfo(): Promise<Partial<DeviceInfo>> {
  try {
    const [deviceName, deviceType, version, deviceId, manufacturer, brand, firstTime] = await Promise.all([
      phone.getDeviceName(),
      phone.getSystemName(),
      phone.getSystemVersion(),
      phone.getUniqueId(),
      phone.getManufacturer(),
      phone.getBrand(),
      getFirstTime(),
    ])
    const deviceDesc = `${deviceName} ${version}`
    return { deviceDesc, deviceId, deviceName, deviceType, firstTime, manufacturer, brand }
  } catch {
    return {}
  }
}

const randomDigits = (count: number) =>
  Array.from(crypto.getRandomValues(new Uint32Array(count)), (number) => number % 10).join('')

/**
 * Creates the secret of a biometric registration. Only the digits at its end are secret. There are 13, because the bank
 * expects this length.
 */
export const getDeviceSecret = (hashedCif: string) => `${hashedCif}${buildConfig.DEVICE_PHRASE}${randomDigits(13)}`

/** The id of this device's biometric registration at the bank. */
export const getDevicePublishId = (deviceId: string) => `${deviceId}${buildConfig.DEVICE_PHRASE}`
