import { selectContactPhone } from '@/core/contacts/selectContactPhone'
import { errorFound } from '@/core/state/globalActions'
import { dispatch } from '@/core/state/store'
import { digitsOfContact } from './numbers'

/** A contact and the nine digits of their number; one without a UAE mobile number is told, and comes back empty. */
export async function pickMobileContact() {
  const picked = await selectContactPhone()
  if (!picked) return undefined
  const number = digitsOfContact(picked.selectedPhone.number)
  if (number) return { number, name: picked.contact.name }
  dispatch(errorFound({ errorCode: 'SELECT_CONTACT_ERROR' }))
  return { number: '', name: '' }
}
