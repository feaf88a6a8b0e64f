import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import axios from 'axios'
import { buildConfig } from '@/core/config/buildConfig'

export type NetworkState = Pick<NetInfoState, 'type' | 'isConnected'>

const TIMEOUT = 10_000

// On an iPhone the library would ask an address of a search company, over and over, whether the internet is there.
NetInfo.configure({ reachabilityShouldRun: () => false })

/** Calls back whenever the phone's connection changes; returns what ends it. */
export const onNetworkChange = (listener: (state: NetworkState) => void) => NetInfo.addEventListener(listener)

/** The phone only knows of its own connection: whether anybody answers is asked of the bank. */
export const isInternetReachable = (): Promise<boolean> =>
  axios.head(buildConfig.API_URL, { timeout: TIMEOUT, validateStatus: () => true }).then(
    () => true,
    () => false,
  )
