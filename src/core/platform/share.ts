import { Share } from 'react-native'

/** Opens the share sheet with a text; whether it was shared or dismissed, nothing follows. */
export async function shareMessage(message: string): Promise<void> {
  await Share.share({ message }).catch(() => undefined)
}
