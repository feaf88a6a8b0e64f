import { openPhoneWindow } from '@/core/platform/phoneWindow'

export type Contact = { name: string; numbers: string[]; email?: string }

/** Opens the phone's own picker; only the chosen contact is read. */
export async function pickContact(): Promise<Contact | undefined> {
  const { presentContactPickerAsync } = await import('expo-contacts/legacy')
  const picked = await openPhoneWindow(presentContactPickerAsync)
  if (!picked) return undefined
  return {
    name: picked.name || [picked.firstName, picked.lastName].filter(Boolean).join(' '),
    numbers: picked.phoneNumbers?.flatMap(({ number }) => number ?? []) ?? [],
    email: picked.emails?.[0]?.email,
  }
}
