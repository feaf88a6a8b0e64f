import { saveState } from '@/core/state/store'

export async function restartApp(): Promise<void> {
  await saveState()
  location.reload()
}
