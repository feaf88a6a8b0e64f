import { Share } from 'react-native'
import { openPhoneWindow } from './phoneWindow'

/** Opens the share sheet with a text. The result is ignored. */
export async function shareMessage(message: string): Promise<void> {
  await openPhoneWindow(() => Share.share({ message })).catch(() => undefined)
}
