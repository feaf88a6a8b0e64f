/*
 * Builds the answers of document recognition from the document that a customer shows. `readingOf`
 * supplies the readings, the list for the kind of document picks the names that go out, and
 * `documentRead` wraps them with a flag for a passport or a visa.
 */
import type { OcrProperties, OcrResult } from '../../../src/features/identity/shared/documents'
import { readingOf, type ShownDocument } from '../../bank/specimens'

const names = ['name_front', 'first_name', 'middle_name', 'last_name'] as const
const person = ['nationality_code', 'nationality', 'gender', 'birth_date', 'expiry_date'] as const

/**
 * The fields recognised in each document of the digital brand's customers; `RESUMED` is the Emirates ID of an earlier
 * application.
 */
const recognisedFields = {
  EID: [...names, ...person, 'identity_number', 'card_number'],
  RESUMED: ['name_front', 'nationality_code', 'birth_date', 'expiry_date', 'identity_number', 'card_number'],
  PASSPORT: [...names, ...person, 'birth_place', 'passport_number', 'issue_date'],
  VISA: ['sponsor', 'profession', 'visa_number', 'issue_date', 'expiry_date'],
} as const

/**
 * The names come from the list and not from the reading, so a name that the reading lacks stays in
 * the object as undefined.
 */
export function propertiesOf(kind: keyof typeof recognisedFields, shown: ShownDocument): OcrProperties {
  const read = readingOf(shown)
  return Object.fromEntries(recognisedFields[kind].map((name) => [name, read[name]]))
}

/**
 * `customerName` comes straight from the document's holder, because the list for a visa has no
 * field with a name.
 */
export const documentRead = (kind: 'PASSPORT' | 'VISA', shown: ShownDocument): OcrResult => ({
  properties: {
    ...propertiesOf(kind, shown),
    ...(kind === 'VISA' ? { customerName: shown.holder.name, emOcrFlag: true } : { ppOcrFlag: true }),
  },
})

/** The form fields with which a document is uploaded. */
export const recognitionFields = [
  'documentType',
  'referenceNumber',
  'channel',
  'typeOfRequest',
  'authority',
  'convertPdfToJpg',
  'idDocFirst',
  'idDocFirstDesc',
  'idDocSecond?',
  'idDocSecondDesc?',
]
