import { errorFloatingMessage } from '@/core/components/banners/floatingMessages'
import { translate } from '@/core/i18n/texts'
import { askPermission } from '@/core/permissions/permissions'
import { dispatch } from '@/core/state/store'
import { pickContact } from './addressBook'
import { chooseFrom } from './chooseFrom'
import './texts'

type ContactPhone = {
  contact: { name: string; email?: string }
  /** Digits and "+" only; empty when the contact has no number. */
  selectedPhone: { number: string }
}

/** Address books hold numbers with spaces, marks of direction and Arabic digits, and with a 0 that only counts at home. */
const plain = (number: string) =>
  number
    .replace(/\(0\)/, '')
    .replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/[^\d+]/g, '')

const leftToRight = (number: string) => `\u2066${number}\u2069`

/**
 * Lets the customer pick a contact, and one of its numbers where it has several. Gives nothing when they pick none;
 * a refused permission or a failure has then been told already.
 */
export async function selectContactPhone(): Promise<ContactPhone | undefined> {
  try {
    const picked = (await askPermission('contacts')) && (await pickContact())
    if (!picked) return undefined
    const { numbers: stored, ...contact } = picked
    const numbers = [...new Set(stored.map(plain))].filter(Boolean)
    const number =
      numbers.length > 1
        ? await chooseFrom(translate('contacts.whichNumber'), numbers, leftToRight)
        : (numbers[0] ?? '')
    return number === undefined ? undefined : { contact, selectedPhone: { number } }
  } catch {
    errorFloatingMessage(dispatch, translate('contacts.failed'))
    return undefined
  }
}
