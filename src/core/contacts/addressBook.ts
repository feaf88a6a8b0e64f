import type { Contact as Found } from 'expo-contacts/legacy'
import { translate } from '@/core/i18n/texts'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import { chooseFrom } from './chooseFrom'
import { plainNumber, shownNumber } from './numbers'

export type Contact = { name: string; numbers: string[]; email?: string }

const read = ({ name, firstName, lastName, phoneNumbers = [], emails = [] }: Found): Contact => ({
  name: name || [firstName, lastName].filter(Boolean).join(' '),
  numbers: phoneNumbers.flatMap(({ number }) => number ?? []),
  email: emails[0]?.email,
})

/**
 * Opens the phone's own picker. An iPhone's can't be opened again after it was swiped away, until the app restarts. In
 * that case the contacts that the app has access to are shown in a list of our own.
 */
export async function pickContact(): Promise<Contact | undefined> {
  const { getContactsAsync, presentContactPickerAsync } = await import('expo-contacts/legacy')
  try {
    const picked = await openPhoneWindow(presentContactPickerAsync)
    return picked ? read(picked) : undefined
  } catch (error) {
    const { data } = await getContactsAsync({ fields: ['name', 'phoneNumbers', 'emails'], sort: 'firstName' })
    const items = data.map(read).filter(({ numbers }) => numbers.length)
    if (!items.length) throw error
    return chooseFrom(translate('contacts.choose'), {
      items,
      titleOf: ({ name }) => name,
      textOf: ({ numbers }) => numbers.map(plainNumber).map(shownNumber).join(' '),
    })
  }
}
