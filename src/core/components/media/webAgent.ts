import { Platform } from 'react-native'
import { getUserAgentSync } from 'react-native-device-info'
import { buildConfig } from '@/core/config/buildConfig'

const name = `APP_${buildConfig.APP_ID}`

/**
 * How a page knows the app: by this text alone, or else by its name behind that of the phone. Android tells each page
 * what the last one was told that named a text, so there all name one.
 */
export const agentOf = (userAgent?: string) => ({
  userAgent: userAgent ?? (Platform.OS === 'android' ? `${getUserAgentSync()} ${name}` : undefined),
  applicationNameForUserAgent: name,
})
