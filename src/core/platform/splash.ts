import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** Keeps the phone's splash screen up until the first screen is ready to be seen. */
export const keepSplash = () => preventAutoHideAsync().catch(() => false)
export const hideSplash = () => hideAsync().catch(() => undefined)
