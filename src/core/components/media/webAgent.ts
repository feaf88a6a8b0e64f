import { Platform } from 'react-native'
import { getUserAgentSync } from 'react-native-device-info'
import { buildConfig } from '@/core/config/buildConfig'

const name = `APP_${buildConfig.APP_ID}`

/**
 * Identifies the app to a page: by `userAgent` alone, or by the app's name after the phone's user agent. On Android, a
 * view without a user agent gets the one that was last set for another view, so there every view sets one.
 */
export const agentOf = (userAgent?: string) => ({
  userAgent: userAgent ?? (Platform.OS === 'android' ? `${getUserAgentSync()} ${name}` : undefined),
  applicationNameForUserAgent: name,
})
