import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import axios from 'axios'
import { buildConfig } from '@/core/config/buildConfig'

export type NetworkState = Pick<NetInfoState, 'type' | 'isConnected'>

const TIMEOUT = 10_000

// On iOS the library would otherwise keep polling a search company's server to check the connection.
NetInfo.configure({ reachabilityShouldRun: () => false })

/** Calls back whenever the phone's connection changes. Returns the unsubscribe function. */
export const onNetworkChange = (listener: (state: NetworkState) => void) => NetInfo.addEventListener(listener)

/** Sends a request to the bank, because the phone only knows whether it has a network. */
export const isInternetReachable = (): Promise<boolean> =>
  axios.head(buildConfig.API_URL, { timeout: TIMEOUT, validateStatus: () => true }).then(
    () => true,
    () => false,
  )
