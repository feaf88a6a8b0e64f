import { getFormattedDate } from '@/core/utils/dates'
import { UploadImageType } from '@/core/utils/documents'
import type { Translate } from '@/core/i18n/textKeys'
import { documentNumber } from '@/core/utils/texts'
import { type DocumentKind, documentKinds, type VaultDocument, type VaultListing } from './state'
import './texts'

const kinds = {
  EIDA: {
    submitValue: 'Identity Card',
    name: 'docVault.documentDetails.titles.emiratesId',
    listTitle: 'profile.tabs.documents.emiratesId.title',
    uploadHeading: 'docVault.uploadDocument.eid.heading',
    review: 'docVault.reviewOCRData.eid',
  },
  VISA: {
    submitValue: 'Residence Visa',
    name: 'docVault.documentDetails.titles.visa',
    listTitle: 'profile.tabs.documents.visa.title',
    uploadHeading: 'docVault.uploadDocument.visa.heading',
    review: 'docVault.reviewOCRData.visa',
  },
  PASSPORT: {
    submitValue: 'Passport',
    name: 'docVault.documentDetails.titles.passport',
    listTitle: 'profile.tabs.documents.passport.title',
    uploadHeading: 'docVault.uploadDocument.passport.heading',
    review: 'docVault.reviewOCRData.passport',
  },
} as const

/** `displayValue` is the text key of the document type, `submitValue` its name at the recognition service. */
export const getOCRDocumentKey = (code: DocumentKind) => ({
  code,
  submitValue: kinds[code].submitValue,
  displayValue: kinds[code].name,
})

export const listTitleOf = (kind: DocumentKind) => kinds[kind].listTitle

/** The texts of the page on which a document is photographed. */
export const getStringDataToDisplay = (kind: DocumentKind) => ({
  ocrDocumentType: getOCRDocumentKey(kind),
  heading: kinds[kind].uploadHeading,
})

const reviewRows = {
  EIDA: ['idNo', 'expiryDate', 'nationality', 'dob'],
  VISA: ['idNo', 'profession', 'issueDate', 'expiryDate'],
  PASSPORT: ['idNo', 'issueDate', 'expiryDate', 'nationality', 'dob'],
} as const

type ReviewRow = (typeof reviewRows)[DocumentKind][number]

const numberFields = { EIDA: 'identity_number', VISA: 'visa_number', PASSPORT: 'passport_number' }
const vaultFields = (kind: DocumentKind): Record<ReviewRow, string> => ({
  idNo: numberFields[kind],
  profession: 'profession',
  issueDate: 'issue_date',
  expiryDate: 'expiry_date',
  nationality: 'nationality',
  dob: 'birth_date',
})

/** The rows in which the customer checks what was read. Pass `fields` if the response has other field names. */
export const reviewOCRDataStructure = <Field extends string = string>(
  kind: DocumentKind,
  fields = vaultFields(kind) as Partial<Record<ReviewRow, Field>>,
) =>
  reviewRows[kind].flatMap((row) => {
    const valueKey = fields[row]
    return valueKey ? { label: `${kinds[kind].review}.${row}` as const, valueKey } : []
  })

export const withFallbackText = (value: string | undefined, t: Translate) =>
  value || t('docVault.documentDetails.notDataAvailable')

/** Formats a date. Other text is returned unchanged. */
export const dayText = (day?: string) => getFormattedDate(day) || day

export const genderText = (gender: string | undefined, t: Translate) =>
  gender && t(/^f/i.test(gender) ? 'global.female' : 'global.male')

/** Leaves out document types for which the app has no page. */
export const knownDocuments = ({ latest = [] }: VaultListing) => latest.filter(({ docType }) => docType in kinds)

export const missingKinds = ({ latest = [], isGcc }: VaultListing) =>
  documentKinds.filter(
    (kind) => !(isGcc && kind === UploadImageType.VISA) && !latest.some(({ docType }) => docType === kind),
  )

export const idNumberOf = ({ docType, docNumber, eidNumber }: VaultDocument) =>
  documentNumber(docType === UploadImageType.VISA ? eidNumber : docNumber)
