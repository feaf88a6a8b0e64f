import { Contact } from 'expo-contacts'

export type PickedPhone = { contact: { name: string }; selectedPhone: { number: string } }

/** Opens the phone's contacts; nothing when the customer picks none, or one without a number. */
export async function selectContactPhone(): Promise<PickedPhone | undefined> {
  const contact = await Contact.presentPicker()
  const phones = (await contact?.getPhones()) ?? []
  const phone = phones.find(({ label }) => /mobile/i.test(label ?? '')) ?? phones[0]
  if (!contact || !phone?.number) return undefined
  return { contact: { name: (await contact.getFullName()) ?? '' }, selectedPhone: { number: phone.number } }
}
