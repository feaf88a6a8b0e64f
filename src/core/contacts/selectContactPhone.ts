import { errorFloatingMessage } from '@/core/components/banners/floatingMessages'
import { translate } from '@/core/i18n/texts'
import { askPermission } from '@/core/permissions/permissions'
import { dispatch } from '@/core/state/store'
import { pickContact } from './addressBook'
import { chooseFrom } from './chooseFrom'
import { plainNumber, shownNumber } from './numbers'
import './texts'

type ContactPhone = {
  contact: { name: string; email?: string }
  /** Digits and "+" only. Empty if the contact has no number. */
  selectedPhone: { number: string }
}

/**
 * Lets the customer pick a contact, and one of its numbers if there are several. Resolves to undefined if they pick
 * none, or after a failure or a denied permission, which has been shown by then.
 */
export async function selectContactPhone(): Promise<ContactPhone | undefined> {
  try {
    const picked = (await askPermission('contacts')) && (await pickContact())
    if (!picked) return undefined
    const { numbers: stored, ...contact } = picked
    const numbers = [...new Set(stored.map(plainNumber))].filter(Boolean)
    const number =
      numbers.length > 1
        ? await chooseFrom(translate('contacts.whichNumber'), { items: numbers, titleOf: shownNumber })
        : (numbers[0] ?? '')
    return number === undefined ? undefined : { contact, selectedPhone: { number } }
  } catch {
    errorFloatingMessage(dispatch, translate('contacts.failed'))
    return undefined
  }
}
