import { buildConfig } from '@/core/config/buildConfig'
import type { NetworkState } from './netinfo'

const now = () => ({ type: navigator.onLine ? 'other' : 'none', isConnected: navigator.onLine }) as NetworkState

export function onNetworkChange(listener: (state: NetworkState) => void) {
  const report = () => listener(now())
  for (const event of ['online', 'offline']) addEventListener(event, report)
  report()
  return () => {
    for (const event of ['online', 'offline']) removeEventListener(event, report)
  }
}

/** Sends a request to the bank, because the browser only knows whether it has a network. */
export async function isInternetReachable(): Promise<boolean> {
  if (!navigator.onLine) return false
  return fetch(buildConfig.API_URL, { method: 'HEAD', mode: 'no-cors', cache: 'no-store' }).then(
    () => true,
    () => false,
  )
}
