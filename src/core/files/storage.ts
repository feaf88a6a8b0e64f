import { Directory, File, Paths } from 'expo-file-system'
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
  // What a run left that ended without signing out.
  if (count === 0) remove(new Directory(Paths.cache, COPIES))
  const folder = new Directory(Paths.cache, COPIES, `${thisRun}-${++count}`)
  folder.create({ intermediates: true })
  const file = new File(folder, name)
  file.create()
  file.write(bytes)
  return file.uri
}

/** Deletes what `writeCopy` wrote. */
export const deleteCopy = (uri: string) => remove(new File(uri))

export function deleteAllCopies() {
  for (const name of [COPIES, ...PICKED]) remove(new Directory(Paths.cache, name))
}

export const readLocal = (uri: string): Promise<Bytes> => new File(uri).bytes()

/** The phone does at once what takes scripts a second for a photo. */
export const readAsBase64 = (uri: string): Promise<string> => new File(uri).base64()
