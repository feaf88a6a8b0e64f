import appsFlyer from 'react-native-appsflyer'
import type { AppsFlyerSdk } from '../appsflyer'
import { secondsToAllowTracking } from './tracking'

const ignore = () => undefined

export const appsflyer = (devKey: string): AppsFlyerSdk => ({
  async start(settings) {
    await appsFlyer.initSdk({ ...settings, devKey, timeToWaitForATTUserAuthorization: secondsToAllowTracking })
  },
  async logEvent(name, values) {
    // Not awaited: the callbacks run when the service has received the event, perhaps not before the phone is online.
    appsFlyer.logEvent(name, values, ignore, ignore)
  },
})
