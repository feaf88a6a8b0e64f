/**
 * Saves, opens, shares and mails documents. Each function resolves to true once the document was handed over, or to
 * false if the customer cancels. It rejects if the document can't be loaded or written.
 */
import { fromBase64 } from '@/core/crypto/bytes'
import { getFormattedDate } from '@/core/utils/dates'
import {
  type Bytes,
  type Content,
  type Document,
  extensionOf,
  getMimeType,
  isWebPage,
  type LocalFile,
  type Mail,
  type ReadyFile,
  safeFileName,
} from './fileTypes'

// Workflows import this file when the app starts, so the code for the phone's own features is loaded on demand.
const handOver = () => import('./handOver')
const storage = () => import('./storage')

const DOWNLOAD_TIMEOUT = 60_000

async function read(content: Content): Promise<Bytes> {
  if ('data' in content) {
    const { data } = content
    if (typeof data === 'string') return fromBase64(data.replace(/^data:[^,]*,|\s/g, ''))
    return new Uint8Array(data)
  }
  if (content.url.startsWith('data:')) return read({ data: content.url })
  if (!/^https?:/i.test(content.url)) return (await storage()).readLocal(content.url)
  const { default: axios } = await import('axios')
  return read(await axios.get<ArrayBuffer>(content.url, { responseType: 'arraybuffer', timeout: DOWNLOAD_TIMEOUT }))
}

export async function bytesOf(content: Content): Promise<Bytes> {
  const bytes = await read(content)
  if (bytes.length === 0) throw new Error('The document is empty.')
  if (isWebPage(bytes)) throw new Error('A web page came in place of the document.')
  return bytes
}

async function prepare(document: Document, suffix?: string): Promise<ReadyFile> {
  const extension = extensionOf(document.fileType)
  return {
    bytes: await bytesOf(document),
    name: safeFileName(document.name, extension, suffix),
    type: getMimeType(extension) ?? 'application/octet-stream',
  }
}

/** Saves the document to the customer's own files, with today's date in its name unless `customFormat` is set. */
export const downloadDocument = async (document: Document & { customFormat?: boolean }) =>
  (await handOver()).save(
    await prepare(document, document.customFormat ? '' : getFormattedDate(Date.now(), '_DD-MM-YY')),
  )

/** Opens the document in the phone's app for such files. */
export const openDocument = async (document: Document) => (await handOver()).open(await prepare(document))

export const shareDocument = async (document: Document & { message?: string }) =>
  (await handOver()).share(await prepare(document), document.message)

/** Opens the mail composer with the document attached. The customer sends the mail. */
export const mailDocument = async (document: Document, mail: Mail) =>
  (await handOver()).mail(await prepare(document), mail)

/** Creates a file that can be shown and uploaded like a picked one. It is deleted at the sign-out. */
export async function keepFile(document: Document): Promise<LocalFile> {
  const file = await prepare(document)
  return { uri: (await storage()).writeCopy(file), name: file.name, type: file.type, fileSize: file.bytes.length }
}

/** A file's content as Base64. Undefined if it can't be read. */
export const getBase64FromFormData = async ({ uri }: Pick<LocalFile, 'uri'>) =>
  (await (await storage()).readAsBase64(uri).catch(() => '')) || undefined

/** Deletes the temporary copies, and the photos that were taken for the bank. */
export const deleteTemporaryFiles = () => storage().then(({ deleteAllCopies }) => deleteAllCopies())
