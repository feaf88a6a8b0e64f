import { getCountryName } from '@/core/utils/countries'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { dayText, genderText } from './kinds'
import type { DocumentKind, VaultDocument } from './state'

type Row = [label: TextKey, field: keyof VaultDocument]

const validity: Row[] = [
  ['docVault.documentDetails.labels.issueDate', 'issueDate'],
  ['docVault.documentDetails.labels.expiryDate', 'expiryDate'],
]

/** The rows of a document's page, by document type. */
export const documentInfoStructure: Record<DocumentKind, { idNumberLabel: TextKey; otherInfo: Row[] }> = {
  PASSPORT: {
    idNumberLabel: 'docVault.documentDetails.labels.passportNumber',
    otherInfo: [
      ['docVault.documentDetails.labels.countryCode', 'countryCode'],
      ['docVault.documentDetails.labels.name', 'customerName'],
      ['docVault.documentDetails.labels.dob', 'birthday'],
      ['docVault.documentDetails.labels.nationality', 'nationality'],
      ['docVault.documentDetails.labels.gender', 'gender'],
      ...validity,
    ],
  },
  VISA: {
    idNumberLabel: 'docVault.documentDetails.labels.uidNumber',
    otherInfo: [
      ['docVault.documentDetails.labels.file', 'docNumber'],
      ['docVault.documentDetails.labels.passportNumber', 'passportNumber'],
      ['docVault.documentDetails.labels.name', 'customerName'],
      ['docVault.documentDetails.labels.profession', 'profession'],
      ...validity,
    ],
  },
  EIDA: {
    idNumberLabel: 'docVault.documentDetails.labels.emiratesId',
    otherInfo: [
      ['docVault.documentDetails.labels.dob', 'birthday'],
      ['docVault.documentDetails.labels.expiryDate', 'expiryDate'],
      ['docVault.documentDetails.labels.gender', 'gender'],
      ['docVault.documentDetails.labels.nationality', 'nationality'],
    ],
  },
}

export function fieldText(document: VaultDocument, field: keyof VaultDocument, t: Translate) {
  const value = document[field]
  if (field === 'gender') return genderText(value, t)
  if (field === 'nationality') return getCountryName(document.nationalityCode) ?? value
  return field === 'birthday' || field.endsWith('Date') ? dayText(value) : value
}
