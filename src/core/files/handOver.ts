import { Share } from 'react-native'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import type { Mail, ReadyFile } from './fileTypes'
import { deleteCopy, writeCopy } from './storage'

/** For an iPhone's sheets, which have read the file by the time they close. */
async function withCopy<Result>(file: ReadyFile, show: (uri: string) => Promise<Result>) {
  const uri = writeCopy(file)
  try {
    return await openPhoneWindow(() => show(uri))
  } finally {
    deleteCopy(uri)
  }
}

export async function share(file: ReadyFile, message?: string, subject = message): Promise<boolean> {
  const shared = await withCopy(file, (url) => Share.share({ url, message }, { subject }))
  return shared?.action === Share.sharedAction
}

// On an iPhone, the share sheet also saves and previews files.
export const save = (file: ReadyFile) => share(file)
export const open = (file: ReadyFile) => share(file)

export async function mail(file: ReadyFile, { to, subject, body }: Mail): Promise<boolean> {
  const composer = await import('expo-mail-composer')
  // The composer only supports the accounts of the phone's own mail app. Other apps are in the share sheet.
  if (!(await composer.isAvailableAsync())) return share(file, body, subject)
  const sent = await withCopy(file, (uri) =>
    composer.composeAsync({ recipients: [to], subject, body, attachments: [uri] }),
  )
  return sent !== undefined && sent.status !== composer.MailComposerStatus.CANCELLED
}
