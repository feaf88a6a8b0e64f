import { getManufacturer } from 'react-native-device-info'

/** What the phone tells about itself. */
export {
  getBrand,
  getBuildNumber,
  getDeviceName,
  getInstallReferrer,
  getManufacturer,
  getSystemName,
  getSystemVersion,
  getUniqueId,
  getUserAgent,
  hasGms,
} from 'react-native-device-info'

/** The package asks a library of Huawei's that would have to be in the app. It is asked of phones without Google's. */
export const hasHms = async () => /^(huawei|honor)$/i.test(await getManufacturer())
