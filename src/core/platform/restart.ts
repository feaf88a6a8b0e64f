import AsyncStorage from '@react-native-async-storage/async-storage'
import { reloadAppAsync } from 'expo'
import { saveState } from '@/core/state/store'

const RESTARTED = 'restarted'

/** Saves the persisted state, and restarts the app. */
export async function restartApp(): Promise<void> {
  await saveState()
  await AsyncStorage.setItem(RESTARTED, 'true').catch(() => undefined)
  await reloadAppAsync('restart')
}

/** Whether the app was started by `restartApp` and not by the customer. True only for the first call. */
export async function hasRestarted(): Promise<boolean> {
  const restarted = await AsyncStorage.getItem(RESTARTED)
  if (restarted) await AsyncStorage.removeItem(RESTARTED)
  return restarted !== null
}
