import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import { useEffect, useState } from 'react'

export type NetworkState = Pick<NetInfoState, 'type' | 'isConnected' | 'isInternetReachable'>

/** Calls back whenever the phone's connection changes; returns what ends it. */
export const onNetworkChange = (listener: (state: NetworkState) => void) => NetInfo.addEventListener(listener)

/** Looks anew whether the internet can be reached. */
export async function isInternetReachable(): Promise<boolean> {
  const { isConnected, isInternetReachable: reachable } = await NetInfo.refresh()
  return isConnected === true && reachable === true
}

/** The phone's connection; nothing until it is known. */
export function useNetworkState() {
  const [state, setState] = useState<NetworkState>()
  useEffect(() => onNetworkChange(setState), [])
  return state
}
