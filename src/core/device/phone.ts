/** What the phone tells about itself. */
export {
  getBrand,
  getDeviceName,
  getInstallReferrer,
  getManufacturer,
  getSystemName,
  getSystemVersion,
  getUniqueId,
  getUserAgent,
  hasGms,
  hasHms,
} from 'react-native-device-info'
