import { getManufacturer } from 'react-native-device-info'

/** The phone's own data. */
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

/** The package's own function needs a Huawei library in the app. Only called for phones without Google's services. */
export const hasHms = async () => /^(huawei|honor)$/i.test(await getManufacturer())
