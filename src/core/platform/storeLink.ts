import { applicationId } from 'expo-application'
import { Platform } from 'react-native'
import { buildConfig } from '@/core/config/buildConfig'

/** The app's own page in the phone's store. */
export const storeLink = () =>
  Platform.OS === 'ios'
    ? `https://apps.apple.com/app/id${buildConfig.IOS_APP_ID}`
    : `https://play.google.com/store/apps/details?id=${applicationId}`
