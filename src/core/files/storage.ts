import { Directory, File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import type { Bytes, ReadyFile } from './fileTypes'

const COPIES = 'documents'
/** Where the camera, the pickers and the scaler leave what they have handed to the app. */
const PICKED = ['ImagePicker', 'DocumentPicker', 'ImageManipulator']

const thisRun = String(Date.now())
let count = 0

function remove(entry: Directory | File) {
  try {
    if (entry.exists) entry.delete()
  } catch {
    // Still in use: it goes with the next clearing.
  }
}

/** Writes a temporary copy and gives its address. Each has a folder of its own, so that it can keep its name. */
export function writeCopy({ bytes, name }: ReadyFile): string {
  const folder = new Directory(Paths.cache, COPIES, `${thisRun}-${++count}`)
  folder.create({ intermediates: true })
  const file = new File(folder, name)
  file.create()
  file.writeSync(bytes)
  return file.uri
}

/** Deletes what `writeCopy` wrote. */
export const deleteCopy = (uri: string) => remove(new File(uri))

export async function deleteAllCopies() {
  for (const name of [COPIES, ...PICKED]) remove(new Directory(Paths.cache, name))
  if (Platform.OS === 'android') await deletePhotosOfPages()
}

/** What a web page has had photographed or filmed stays in a folder that Android clears with the app alone. */
async function deletePhotosOfPages() {
  const { fs, android } = (await import('react-native-blob-util')).default
  const folder = `${await android.getSDCardApplicationDir()}/files`
  const names = await fs.ls(folder)
  await Promise.all(names.filter((name) => /^(image|video)-/.test(name)).map((name) => fs.unlink(`${folder}/${name}`)))
}

export const readLocal = (uri: string): Promise<Bytes> => new File(uri).bytes()

/** The phone does at once what takes scripts a second for a photo. */
export const readAsBase64 = (uri: string): Promise<string> => new File(uri).base64()
