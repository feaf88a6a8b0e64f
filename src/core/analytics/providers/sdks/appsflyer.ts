import appsFlyer from 'react-native-appsflyer'
import type { AppsFlyerSdk } from '../appsflyer'
import { secondsToAllowTracking } from './tracking'

const ignore = () => undefined

export const appsflyer = (devKey: string): AppsFlyerSdk => ({
  async start(settings) {
    await appsFlyer.initSdk({ ...settings, devKey, timeToWaitForATTUserAuthorization: secondsToAllowTracking })
  },
  async logEvent(name, values) {
    // The answer comes once the service has the event, which may take until the phone is online again.
    appsFlyer.logEvent(name, values, ignore, ignore)
  },
})
