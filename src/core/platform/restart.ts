import { reloadAppAsync } from 'expo'
import { saveState } from '@/core/state/store'

/** Starts the app anew, once what it remembers across starts is written. */
export async function restartApp(): Promise<void> {
  await saveState()
  await reloadAppAsync('restart')
}
