import { translate } from '@/core/i18n/texts'
import type { PickedPhone } from './contacts'

/** A browser has no contacts to pick from, so it asks for a number. */
export async function selectContactPhone(): Promise<PickedPhone | undefined> {
  const number = prompt(translate('contactPrompt.message'))
  return number ? { contact: { name: translate('contactPrompt.name') }, selectedPhone: { number } } : undefined
}
