import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import axios from 'axios'
import { buildConfig } from '@/core/config/buildConfig'

export type NetworkState = Pick<NetInfoState, 'type' | 'isConnected'>

const TIMEOUT = 10_000

// On iOS the library would otherwise keep polling a search company's server to check the connection.
NetInfo.configure({ reachabilityShouldRun: () => false })

/** Milliseconds that a phone may be without a network when it wakes up, or changes from Wi-Fi to mobile data. */
const SHORT_GAP = 2000

/**
 * Calls back whenever the phone's connection changes. A lost one counts only if it hasn't returned shortly after, or by
 * the time that the app is opened again. Returns the unsubscribe function.
 */
export function onNetworkChange(listener: (state: NetworkState) => void) {
  let latest: NetworkState
  return NetInfo.addEventListener((state) => {
    latest = state
    if (state.type !== 'none') return listener(state)
    setTimeout(async () => {
      const isBack = await isInternetReachable()
      if (!isBack && latest === state) listener(state)
    }, SHORT_GAP)
  })
}

/** Sends a request to the bank, because the phone only knows whether it has a network. */
export const isInternetReachable = (): Promise<boolean> =>
  axios.head(buildConfig.API_URL, { timeout: TIMEOUT, validateStatus: () => true }).then(
    () => true,
    () => false,
  )
