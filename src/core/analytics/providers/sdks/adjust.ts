import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust'
import type { AdjustSdk } from '../adjust'
import { secondsToAllowTracking } from './tracking'

// Empty in a build that doesn't read the advertising id of Huawei phones.
const oaid = (): Partial<typeof import('./adjustOaid')> => require('./adjustOaid')

export const adjust = (appToken: string): AdjustSdk => ({
  start({ environment }) {
    const config = new AdjustConfig(appToken, environment)
    config.setAttConsentWaitingInterval(secondsToAllowTracking)
    Adjust.initSdk(config)
  },
  stop: () => Adjust.componentWillUnmount(),
  readOaid(read) {
    const { AdjustOaid } = oaid()
    if (read) AdjustOaid?.readOaid()
    else AdjustOaid?.doNotReadOaid()
  },
  track({ token, callbackParameters }) {
    const event = new AdjustEvent(token)
    for (const [name, value] of Object.entries(callbackParameters)) event.addCallbackParameter(name, value)
    Adjust.trackEvent(event)
  },
})
