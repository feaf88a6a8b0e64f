import { Share } from 'react-native'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import type { Mail, ReadyFile } from './fileTypes'
import { deleteCopy, writeCopy } from './storage'

/** An iPhone's sheets have taken what they need when they close. */
async function withCopy<Result>(file: ReadyFile, hand: (uri: string) => Promise<Result>) {
  const uri = writeCopy(file)
  try {
    return await openPhoneWindow(() => hand(uri))
  } finally {
    deleteCopy(uri)
  }
}

export async function share(file: ReadyFile, message?: string): Promise<boolean> {
  const shared = await withCopy(file, (url) => Share.share({ url, message }, { subject: message }))
  return shared?.action === Share.sharedAction
}

// The share sheet is also where an iPhone saves and previews.
export const save = (file: ReadyFile) => share(file)
export const open = (file: ReadyFile) => share(file)

export async function mail(file: ReadyFile, { to, subject, body }: Mail): Promise<boolean> {
  const composer = await import('expo-mail-composer')
  // The composer knows only the accounts of the phone's own mail app; the others stand in the share sheet.
  if (!(await composer.isAvailableAsync())) return share(file, body)
  const sent = await withCopy(file, (uri) =>
    composer.composeAsync({ recipients: [to], subject, body, attachments: [uri] }),
  )
  return sent !== undefined && sent.status !== composer.MailComposerStatus.CANCELLED
}
