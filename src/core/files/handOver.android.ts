import { File } from 'expo-file-system'
import { askPermission } from '@/core/permissions/permissions'
import type { Mail, ReadyFile } from './fileTypes'
import { deleteCopy, writeCopy } from './storage'

// Other apps may read a copy at any time, so the copies that they get stay until the sign-out.

const GRANT_READING = 1

export async function share(file: ReadyFile, message?: string): Promise<boolean> {
  const { shareAsync } = await import('expo-sharing')
  await shareAsync(writeCopy(file), { mimeType: file.type, dialogTitle: message })
  return true
}

export async function save(file: ReadyFile): Promise<boolean> {
  if (!(await askPermission('storage'))) return false
  const { MediaCollection } = (await import('react-native-blob-util')).default
  const uri = writeCopy(file)
  try {
    const path = decodeURIComponent(uri.replace('file://', ''))
    await MediaCollection.copyToMediaStore({ name: file.name, parentFolder: '', mimeType: file.type }, 'Download', path)
    return true
  } finally {
    deleteCopy(uri)
  }
}

export async function open(file: ReadyFile): Promise<boolean> {
  const { startActivityAsync } = await import('expo-intent-launcher')
  const data = new File(writeCopy(file)).contentUri
  return startActivityAsync('android.intent.action.VIEW', { data, type: file.type, flags: GRANT_READING }).then(
    () => true,
    // No app can open such a file.
    () => share(file),
  )
}

export async function mail(file: ReadyFile, { to, subject, body, html }: Mail): Promise<boolean> {
  const { composeAsync } = await import('expo-mail-composer')
  const message = html ? { body: html, isHtml: true } : { body }
  return composeAsync({ recipients: [to], subject, ...message, attachments: [writeCopy(file)] }).then(
    () => true,
    () => share(file, subject),
  )
}
