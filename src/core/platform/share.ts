import { Share } from 'react-native'
import { openPhoneWindow } from './phoneWindow'

/** Opens the share sheet with a text; whether it was shared or dismissed, nothing follows. */
export async function shareMessage(message: string): Promise<void> {
  await openPhoneWindow(() => Share.share({ message })).catch(() => undefined)
}
