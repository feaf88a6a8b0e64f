import { toBase64 } from '@/core/crypto/bytes'
import type { Mail, ReadyFile } from './fileTypes'
import { deleteCopy, writeCopy } from './storage'

/** How long a download may take to start, in milliseconds. */
const GRACE = 60_000

export async function save(file: ReadyFile): Promise<boolean> {
  const href = writeCopy(file)
  Object.assign(document.createElement('a'), { href, download: file.name }).click()
  setTimeout(() => deleteCopy(href), GRACE)
  return true
}

/** Opens a new tab. If the browser blocks that, or can't show the file, the file is saved. */
export async function open(file: ReadyFile): Promise<boolean> {
  const canShow = file.type.startsWith('image/') || navigator.pdfViewerEnabled
  return (canShow && window.open(writeCopy(file)) !== null) || save(file)
}

export async function share(file: ReadyFile, message?: string): Promise<boolean> {
  const shared = { files: [new File([file.bytes], file.name, { type: file.type })], text: message }
  if (!navigator.canShare?.(shared)) return save(file)
  return navigator.share(shared).then(
    () => true,
    (error: Error) => error.name !== 'AbortError' && save(file),
  )
}

const encode = (text: string) => new TextEncoder().encode(text)
const word = (text: string) => `=?UTF-8?B?${toBase64(encode(text))}?=`
const part = (bytes: Uint8Array, ...head: string[]) => [
  '--=_part',
  ...head,
  'Content-Transfer-Encoding: base64',
  '',
  ...(toBase64(bytes).match(/.{1,76}/g) ?? []),
]

/** A link can't contain an attachment, so the mail is saved as a draft, which mail programs open ready to send. */
export function mail({ bytes, name, type }: ReadyFile, { to, subject, body }: Mail): Promise<boolean> {
  const draft = [
    `To: ${to.replace(/\s/g, '')}`,
    `Subject: ${word(subject)}`,
    'X-Unsent: 1',
    'MIME-Version: 1.0',
    'Content-Type: multipart/mixed; boundary="=_part"',
    '',
    ...part(encode(body), 'Content-Type: text/plain; charset=UTF-8'),
    ...part(bytes, `Content-Type: ${type}`, `Content-Disposition: attachment; filename="${word(name)}"`),
    '--=_part--',
  ]
  return save({ bytes: encode(draft.join('\r\n')), name: name.replace(/\w+$/, 'eml'), type: 'message/rfc822' })
}
