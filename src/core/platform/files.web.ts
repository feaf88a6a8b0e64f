import { type DocumentFile, plainName } from './documentFile'

export type { DocumentFile } from './documentFile'

function addressOf({ content, type = 'application/pdf' }: DocumentFile) {
  const bytes = typeof content === 'string' ? Uint8Array.from(atob(content), (letter) => letter.charCodeAt(0)) : content
  const address = URL.createObjectURL(new Blob([bytes], { type }))
  setTimeout(() => URL.revokeObjectURL(address), 60_000)
  return address
}

export async function saveDocument(document: DocumentFile): Promise<boolean> {
  const link = globalThis.document.createElement('a')
  link.href = addressOf(document)
  link.download = plainName(document.name)
  link.click()
  return true
}

export async function openDocument(document: DocumentFile): Promise<void> {
  // A browser that holds new windows back still gives the customer the document.
  if (!open(addressOf(document), '_blank')) await saveDocument(document)
}

export async function shareDocument(document: DocumentFile): Promise<void> {
  await saveDocument(document)
}
