import { keepFile } from '@/core/files/files'
import { daysUntil } from '@/core/utils/dates'
import { DOCUMENT_UPLOAD_TYPE } from './localEquitiesConstants'
import { shrinkSignature } from './shrinkSignature'
import type { ConvertedFiles, DocumentKind, StoredDocument, StoredDocuments } from './types'

export const getExtension = (fileType: string) =>
  /^jpe?g$/i.test(fileType) ? 'jpg' : /^png$/i.test(fileType) ? 'png' : ''

/** Creates a file that can be displayed and uploaded. */
export async function convertDocumentToFile({ customerDocumentType, fileType, base64 }: StoredDocument) {
  const file = await keepFile({ name: customerDocumentType, fileType: getExtension(fileType), data: base64 })
  return customerDocumentType === DOCUMENT_UPLOAD_TYPE.SIGNATURE ? shrinkSignature(file) : file
}

/** The sides of the stored document that can be reused. An expired front is left out. */
export async function convertStoredDocuments(type: DocumentKind, docs: StoredDocuments): Promise<ConvertedFiles> {
  const [front, back] = type === 'EIDA' ? [docs.eidFront, docs.eidBack] : [docs.passport]
  const isValid = front && daysUntil(front.expiryDate) > 0
  return {
    fileFront: isValid ? await convertDocumentToFile(front) : undefined,
    fileBack: back && (await convertDocumentToFile(back)),
  }
}
