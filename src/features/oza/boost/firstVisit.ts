import { SecureStorageUtils } from '@/core/device/secureStorage'
import { OZA_BOOST_FIRST_TIME } from '@/core/device/storageKeys'

const FALSE = 'false'

export const isFirstTimeOzaBoost = () =>
  SecureStorageUtils.getValue(OZA_BOOST_FIRST_TIME).then(
    (value) => value !== FALSE,
    () => true,
  )

export const setFirstTimeOzaBoostToFalse = () =>
  void SecureStorageUtils.setValue(OZA_BOOST_FIRST_TIME, FALSE).catch(() => undefined)
