/** Bytes per call: the number of arguments is limited, and a document has millions of bytes. */
const CHUNK_SIZE = 0x2000

/** Standard Base64 with "=" padding. */
export function toBase64(bytes: Uint8Array) {
  let text = ''
  for (let at = 0; at < bytes.length; at += CHUNK_SIZE)
    text += String.fromCharCode(...bytes.subarray(at, at + CHUNK_SIZE))
  return btoa(text)
}

export function fromBase64(text: string) {
  const characters = atob(text)
  const bytes = new Uint8Array(characters.length)
  for (let at = 0; at < bytes.length; at++) bytes[at] = characters.charCodeAt(at)
  return bytes
}
