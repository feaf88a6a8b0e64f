import { toBase64 } from '@/core/crypto/bytes'
import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get, post, fillPath } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { UploadImageType } from '@/core/utils/documents'
import { kycExpiry } from '@/features/customerStatus/state'
import { getCustomerProfile } from '../details/state'

export const documentKinds = [UploadImageType.EIDA, UploadImageType.VISA, UploadImageType.PASSPORT] as const
export type DocumentKind = (typeof documentKinds)[number]

export type VaultDocument = {
  docType: DocumentKind
  /** The names of the files, joined by "&". */
  docName?: string
  docIdFront?: string
  docIdBack?: string
  /** For a visa, this is the file number. */
  docNumber?: string
  eidNumber?: string
  customerName?: string
  birthday?: string
  gender?: string
  nationality?: string
  nationalityCode?: string
  countryCode?: string
  passportNumber?: string
  profession?: string
  issueDate?: string
  expiryDate?: string
}
export type PastUpload = { docName?: string; docType: DocumentKind; uploadedOn?: string; expiryDate?: string }
export type JointHolder = { id: string; customerName: string }

export type VaultListing = {
  latest?: VaultDocument[]
  history?: PastUpload[]
  jointCustomerDetails?: JointHolder[]
  /** Citizens of the Gulf states need no visa. */
  isGcc?: boolean
  deceased?: boolean
}

export type FileReference = { id: string; name: string }
/** `type` is the file extension, `value` a data URL. */
export type DocumentFile = { name: string; type: string; value: string }
export type OcrRecord = Record<string, string | null | undefined>

/** Without `jointHolderId`, the request is for the customer's own documents. */
export type OfHolder = { jointHolderId?: string }

const withHolder = (path: string, id?: string) => (id ? `${path}/${encodeURIComponent(id)}` : path)

export const searchDocVault = (id?: string) => get(withHolder(Endpoints.SEARCH_DOC_VAULT, id))

/** The files of a document, with the front first. */
export function filesOf({ docType, docName = '', docIdFront, docIdBack }: VaultDocument): FileReference[] {
  const names = docName.split('&')
  return [docIdFront, docIdBack].flatMap((id, at) => (id ? [{ id, name: names[at] || docType }] : []))
}

async function fetchFile({ id: documentId, name }: FileReference, jointHolderId?: string): Promise<DocumentFile[]> {
  const url = jointHolderId
    ? fillPath(Endpoints.DOWNLOAD_JOINT_HOLDER_DOCUMENT, { documentId, jointHolderId })
    : fillPath(Endpoints.DOWNLOAD_DOCUMENT, { documentId })
  const { data, headers } = await makeNetworkCall<ArrayBuffer>({ ...get(url), responseType: 'arraybuffer' })
  if (!data?.byteLength) return []
  const contentType = String(headers['content-type']).split(';')[0]!
  // A refusal also has status 200. As the response is binary, the network layer hasn't checked it.
  if (contentType === 'application/json') throw new Error('The bank did not hand out the document.')
  const value = `data:${contentType};base64,${toBase64(new Uint8Array(data))}`
  return [{ name, type: contentType.slice(contentType.indexOf('/') + 1), value }]
}

/** Fetches files from the vault. Empty ones are left out. */
export const fetchDocumentFiles = async (files: FileReference[], jointHolderId?: string) =>
  (await Promise.all(files.map((file) => fetchFile(file, jointHolderId)))).flat()

export const documents = defineRead<void, VaultListing>('SEARCH_DOC_VAULT', () => searchDocVault())

export const searchJointHolderDocs = defineRead<{ id: string }, VaultListing>('SEARCH_JOINT_HOLDER_DOCS', ({ id }) =>
  searchDocVault(id),
)

export const getDocumentFile = defineRead<OfHolder & { files: FileReference[] }, DocumentFile[]>(
  'GET_DOCUMENT_FILE',
  async ({ files, jointHolderId }) => answered(await fetchDocumentFiles(files, jointHolderId)),
  { lasts: true },
)

export const uploadForOCR = defineRead<OfHolder & { form: Multipart }, OcrRecord>(
  'UPLOAD_FOR_OCR',
  // Keeps `null` values, because the fields are sent back unchanged when the document is saved.
  ({ form, jointHolderId }) => ({
    ...post(withHolder(Endpoints.UPLOAD_DOCUMENT_FOR_OCR, jointHolderId), form),
    keepsNulls: true,
  }),
  {
    types: { request: 'UPLOAD_FOR_OCR' },
    lasts: true,
    response: (body: { data?: { data?: OcrRecord } }) => body.data?.data ?? {},
  },
)

export const submitDocument = defineOrder<OfHolder & { ocrDocument: OcrRecord; editedDocument: OcrRecord }>(
  'SUBMIT_DOCUMENT',
  ({ jointHolderId, ...body }) => post(withHolder(Endpoints.SAVE_DOCUMENT, jointHolderId), body),
  {
    types: { request: 'SUBMIT_DOCUMENT' },
    whole: true,
    refreshes: [documents, searchJointHolderDocs, getCustomerProfile, kycExpiry],
  },
)

export const docVaultReducer = combineReducers({
  documents: documents.reducer,
  jointHolder: searchJointHolderDocs.reducer,
  documentFiles: getDocumentFile.reducer,
  ocr: uploadForOCR.reducer,
  submitDocument: submitDocument.reducer,
})
