/** A document that the bank sent: its bytes, or their Base64 text. A PDF unless `type` says otherwise. */
export type DocumentFile = { name: string; content: string | ArrayBuffer; type?: string }

/** A name from outside, without anything that could lead into another folder. */
export const plainName = (name: string) => name.replace(/[/\\:*?"<>|]+/g, '_').replace(/^\.+/, '') || 'document'
