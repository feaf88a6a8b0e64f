import { selectContactPhone } from '@/core/contacts/selectContactPhone'
import { errorFound } from '@/core/state/globalActions'
import { dispatch } from '@/core/state/store'
import { digitsOfContact } from './numbers'

/**
 * Returns a contact's name and the nine digits of the number. If it isn't a UAE mobile number, shows a message and
 * returns empty texts.
 */
export async function pickMobileContact() {
  const picked = await selectContactPhone()
  if (!picked) return undefined
  const number = digitsOfContact(picked.selectedPhone.number)
  if (number) return { number, name: picked.contact.name }
  dispatch(errorFound({ errorCode: 'SELECT_CONTACT_ERROR' }))
  return { number: '', name: '' }
}
