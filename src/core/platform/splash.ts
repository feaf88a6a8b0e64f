import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** Milliseconds until the splash screen hides anyway, to show e.g. the offline page or an error. */
const TIMEOUT = 3000

export const hideSplash = () => hideAsync().catch(() => undefined)

/** Keeps the phone's splash screen up until the app is ready and hides it. */
export function keepSplash() {
  preventAutoHideAsync().catch(() => undefined)
  setTimeout(hideSplash, TIMEOUT)
}
