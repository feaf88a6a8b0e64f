import { saveState } from '@/core/state/store'

export async function restartApp(): Promise<void> {
  await saveState()
  location.reload()
}

/** No link launches a page. */
export const hasRestarted = async () => false
