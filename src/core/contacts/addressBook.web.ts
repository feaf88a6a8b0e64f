import { buildConfig } from '@/core/config/buildConfig'
import { translate } from '@/core/i18n/texts'
import { Env } from '@/core/state/appActions'
import { pictureUrl } from '@/core/utils/pictureUrl'
import type { Contact } from './addressBook'
import { chooseFrom } from './chooseFrom'

type Picker = { select: (fields: string[]) => Promise<{ name: string[]; tel: string[]; email: string[] }[]> }

/** Browsers on phones have a contact picker. A computer has no address book, so the sandbox bank provides one. */
export async function pickContact(): Promise<Contact | undefined> {
  const { contacts: picker } = navigator as { contacts?: Picker }
  if (picker) {
    const [picked] = await picker.select(['name', 'tel', 'email'])
    return picked && { name: picked.name[0] ?? '', numbers: picked.tel, email: picked.email[0] }
  }
  if (buildConfig.ENV_NAME !== Env.DEV) throw new Error('This browser has no contacts.')
  const contacts: Contact[] = await (await fetch(pictureUrl('device/contacts.json'))).json()
  return chooseFrom(translate('contacts.choose'), { items: contacts, titleOf: ({ name }) => name })
}
