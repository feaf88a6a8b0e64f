import { Directory, File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import type { Bytes, ReadyFile } from './fileTypes'

const COPIES = 'documents'
/**
 * Where the camera, the pickers and the image scaler leave the files that the app has received from them. An iPhone's
 * picker also leaves the pictures of chosen contacts.
 */
const PICKED = ['ImagePicker', 'DocumentPicker', 'ImageManipulator', 'Contacts']

const thisRun = String(Date.now())
let count = 0

function remove(entry: Directory | File) {
  try {
    if (entry.exists) entry.delete()
  } catch {
    // Still in use. The next clearing deletes it.
  }
}

/** Writes a temporary copy and returns its URL. Each copy has a folder of its own, so that it can keep its name. */
export function writeCopy({ bytes, name }: ReadyFile): string {
  const folder = new Directory(Paths.cache, COPIES, `${thisRun}-${++count}`)
  folder.create({ intermediates: true })
  const file = new File(folder, name)
  file.create()
  file.writeSync(bytes)
  return file.uri
}

export const deleteCopy = (uri: string) => remove(new File(uri))

export async function deleteAllCopies() {
  for (const name of [COPIES, ...PICKED]) remove(new Directory(Paths.cache, name))
  if (Platform.OS === 'android') await deletePhotosOfPages()
}

/** Photos and videos that were taken on a web page stay in a folder that Android only clears with the whole app. */
async function deletePhotosOfPages() {
  const { fs, android } = (await import('react-native-blob-util')).default
  const folder = `${await android.getSDCardApplicationDir()}/files`
  const names = await fs.ls(folder)
  await Promise.all(names.filter((name) => /^(image|video)-/.test(name)).map((name) => fs.unlink(`${folder}/${name}`)))
}

export const readLocal = (uri: string): Promise<Bytes> => new File(uri).bytes()

/** Native code does this at once. For a photo, JavaScript would need a second. */
export const readAsBase64 = (uri: string): Promise<string> => new File(uri).base64()
