import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** Whatever keeps the app from getting ready (no network, maintenance, an error) has to be seen after this time. */
const LONGEST = 3000

export const hideSplash = () => hideAsync().catch(() => undefined)

/** Keeps the phone's splash screen up until the app is ready and hides it. */
export function keepSplash() {
  preventAutoHideAsync().catch(() => undefined)
  setTimeout(hideSplash, LONGEST)
}
