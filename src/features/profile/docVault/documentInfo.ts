import { getCountryName } from '@/core/utils/countries'
import type { Translate } from '@/core/i18n/textKeys'
import { dayText, genderText } from './kinds'
import type { DocumentKind, VaultDocument } from './state'

type Row = [label: string, field: keyof VaultDocument]

const validity: Row[] = [
  ['issueDate', 'issueDate'],
  ['expiryDate', 'expiryDate'],
]

/** What the page of a document shows, by its kind; the labels stand under "docVault.documentDetails.labels.". */
export const documentInfoStructure: Record<DocumentKind, { idNumberLabel: string; otherInfo: Row[] }> = {
  PASSPORT: {
    idNumberLabel: 'passportNumber',
    otherInfo: [
      ['countryCode', 'countryCode'],
      ['name', 'customerName'],
      ['dob', 'birthday'],
      ['nationality', 'nationality'],
      ['gender', 'gender'],
      ...validity,
    ],
  },
  VISA: {
    idNumberLabel: 'uidNumber',
    otherInfo: [
      ['file', 'docNumber'],
      ['passportNumber', 'passportNumber'],
      ['name', 'customerName'],
      ['profession', 'profession'],
      ...validity,
    ],
  },
  EIDA: {
    idNumberLabel: 'emiratesId',
    otherInfo: [
      ['dob', 'birthday'],
      ['expiryDate', 'expiryDate'],
      ['gender', 'gender'],
      ['nationality', 'nationality'],
    ],
  },
}

export function fieldText(document: VaultDocument, field: keyof VaultDocument, t: Translate) {
  const value = document[field]
  if (field === 'gender') return genderText(value, t)
  if (field === 'nationality') return getCountryName(document.nationalityCode) ?? value
  return field === 'birthday' || field.endsWith('Date') ? dayText(value) : value
}
