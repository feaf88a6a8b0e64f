import { Directory, File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import { type DocumentFile, plainName } from './documentFile'

export type { DocumentFile } from './documentFile'

const pdf = 'application/pdf'

function write(directory: Directory, { name, content, type = pdf }: DocumentFile) {
  // A folder that the customer picked takes new files only.
  const picked = directory.uri.startsWith('content:')
  const file = picked ? directory.createFile(plainName(name), type) : new File(directory, plainName(name))
  if (!picked) file.create({ overwrite: true })
  if (typeof content === 'string') file.write(content, { encoding: 'base64' })
  else file.write(new Uint8Array(content))
  return file
}

/** Offers a document to the phone's other apps; the sheet also saves and prints it. */
export async function shareDocument(document: DocumentFile): Promise<void> {
  const { shareAsync } = await import('expo-sharing')
  await shareAsync(write(Paths.cache, document).uri, { mimeType: document.type ?? pdf })
}

/** Shows a document in the phone's own viewer. */
export async function openDocument(document: DocumentFile): Promise<void> {
  if (Platform.OS !== 'android') return shareDocument(document)
  const { startActivityAsync } = await import('expo-intent-launcher')
  const data = write(Paths.cache, document).contentUri
  const mayRead = 1
  await startActivityAsync('android.intent.action.VIEW', { data, flags: mayRead, type: document.type ?? pdf })
}

/** Keeps a document in a folder that the customer picks; false when none was picked. */
export async function saveDocument(document: DocumentFile): Promise<boolean> {
  const folder = await Directory.pickDirectoryAsync().catch(() => undefined)
  if (folder) write(folder, document)
  return folder !== undefined
}
