import AsyncStorage from '@react-native-async-storage/async-storage'
import { reloadAppAsync } from 'expo'
import { saveState } from '@/core/state/store'

const RESTARTED = 'restarted'

/** Starts the app anew, once what it remembers across starts is written. */
export async function restartApp(): Promise<void> {
  await saveState()
  await AsyncStorage.setItem(RESTARTED, 'true').catch(() => undefined)
  await reloadAppAsync('restart')
}

/** Whether the app has started itself anew, rather than been opened by somebody. It is told once. */
export async function hasRestarted(): Promise<boolean> {
  const restarted = await AsyncStorage.getItem(RESTARTED)
  if (restarted) await AsyncStorage.removeItem(RESTARTED)
  return restarted !== null
}
