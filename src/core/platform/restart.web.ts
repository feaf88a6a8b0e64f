import { saveState } from '@/core/state/store'

export async function restartApp(): Promise<void> {
  await saveState()
  location.reload()
}

/** Only needed for links that launch the app, which browsers don't have. */
export const hasRestarted = async () => false
