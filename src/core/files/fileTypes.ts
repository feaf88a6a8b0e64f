/** A file on this device: picked, photographed or created by `keepFile`. */
export type LocalFile = { uri: string; name: string; type: string; fileSize: number }

export type Bytes = Uint8Array<ArrayBuffer>

/** A file's content: the data itself (bytes, Base64 or a data URL), or a public or local URL. */
export type Content = { data: string | ArrayBuffer | Bytes } | { url: string }

/** `name` has no extension. `fileType` is the extension or a content type. */
export type Document = Content & { name: string; fileType: string }

/** A document that is ready to be written. Its name is safe as part of a path. */
export type ReadyFile = { bytes: Bytes; name: string; type: string }

/** `html` is the same message for Android's mail composer. */
export type Mail = { to: string; subject: string; body: string; html?: string }

const mimeTypes = new Map([
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['pdf', 'application/pdf'],
])

export const getMimeType = (extension: string) => mimeTypes.get(extension.toLowerCase())

/** Detects a web page in place of the requested file, e.g. the sign-in page of a hotel's network. */
export const isWebPage = (bytes: ArrayBuffer | Bytes) =>
  /^\W*(<!doctype html|<html)\b/i.test(String.fromCharCode(...new Uint8Array(bytes.slice(0, 256))))

/** Returns "pdf" for "PDF", ".pdf" and "application/pdf; charset=binary". */
export const extensionOf = (fileType: string) =>
  /(?:^|[./])([a-z0-9]{1,5})$/.exec(fileType.split(';')[0]!.trim().toLowerCase())?.[1] ?? 'bin'

/**
 * Returns a safe file name, whatever the bank calls the document: without a path, not hidden, and not too long for a
 * phone.
 */
export function safeFileName(name: string, extension: string, suffix = '') {
  const bare = name.toLowerCase().endsWith(`.${extension}`) ? name.slice(0, -extension.length - 1) : name
  const plain = bare.replace(/[^\w\u0621-\u0669 ()-]+/g, '_').replace(/^[_ ]+|[_ ]+$/g, '')
  return `${plain.slice(0, 80) || 'document'}${suffix}.${extension}`
}
