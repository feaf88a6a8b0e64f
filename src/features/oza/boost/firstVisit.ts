import { SecureStorageUtils } from '@/core/device/secureStorage'

const OZA_BOOST_FIRST_TIME = 'OzaBoostFirstTime'
const FALSE = 'false'

export const isFirstTimeOzaBoost = () =>
  SecureStorageUtils.getValue(OZA_BOOST_FIRST_TIME).then(
    (value) => value !== FALSE,
    () => true,
  )

export const setFirstTimeOzaBoostToFalse = () =>
  void SecureStorageUtils.setValue(OZA_BOOST_FIRST_TIME, FALSE).catch(() => undefined)
