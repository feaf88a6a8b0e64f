/*
 * Converts identity data between its forms: pictures into an upload body, a reading into form
 * values, and typed values into a correction and back into a reading. The edit screen fills its
 * form with fullNameOf and nationalityOf, sends what getManualEditEidData builds, and stores that
 * correction through readingOf.
 */
import english from 'i18n-iso-countries/langs/en.json'
import type { LocalFile } from '@/core/files/fileTypes'
import { getBase64FromFormData } from '@/core/files/files'
import { countryCodeTwoDigitMapper } from '@/core/utils/countryCodes'
import { bankDay } from '@/core/utils/dates'
import type { Reading } from '../customerRecord'
import type { Correction, Upload, UploadType } from './state'

const ImageType = { EID: 'Identity Card', PASSPORT: 'Passport' } as const

/** The body of an upload, front before back, or undefined if a picture can't be read. */
export async function getEidImageDataToUpload(
  uploadType: UploadType,
  pictures: LocalFile[],
): Promise<Upload | undefined> {
  // Promise.all keeps the order of the pictures whichever is read first, and the naming below
  // relies on it.
  const contents = await Promise.all(pictures.map(getBase64FromFormData))
  // The length is tested separately because every is true for an empty list. An empty content
  // counts as unreadable.
  if (!contents.length || !contents.every(Boolean)) return undefined
  // The first picture is 'Front' and a later one 'Back', so a lone passport page is sent as
  // 'Front'.
  const documents = contents.map((decodedContent = '', at) => ({ decodedContent, documentName: at ? 'Back' : 'Front' }))
  return { fileContents: [{ type: ImageType[uploadType], documents }] }
}

/**
 * Empty parts are filtered out before joining, so 'A', '' and 'B' give 'A B' without a double
 * space.
 */
export const fullNameOf = ({ name_front, first_name, middle_name, last_name }: Reading) =>
  name_front || [first_name, middle_name, last_name].filter(Boolean).join(' ')

/** The two-letter code of the holder's nationality. */
export const nationalityOf = ({ nationality_code = '' }: Reading) => countryCodeTwoDigitMapper[nationality_code] ?? ''

/**
 * Searches the mapper backwards by value. The first matching key wins, and an unknown code gives
 * ''.
 */
const threeLettersOf = (code: string) =>
  Object.keys(countryCodeTwoDigitMapper).find((key) => countryCodeTwoDigitMapper[key] === code) ?? ''

/**
 * A country may have one name or a list of them. Wrapping and flattening handles both: 'X' gives
 * 'X', ['X', 'Y'] gives 'X', and an unknown code is returned itself.
 */
const englishName = (code: string) => [(english.countries as Record<string, string | string[]>)[code]].flat()[0] ?? code

type Typed = Record<'name' | 'number' | 'gender' | 'nationality', string> & Record<'born' | 'expires', Date | null>

export const getManualEditEidData = ({ name, number, gender, nationality, born, expires }: Typed): Correction => ({
  gender,
  birthDate: bankDay(born),
  expiryDate: bankDay(expires),
  nationality: englishName(nationality),
  nameFront: name.trim(),
  nationalityCode: threeLettersOf(nationality),
  identityNumber: number,
})

/**
 * Uses the field names of a reading, so that a correction can be spread over the stored details.
 */
export const readingOf = (correction: Correction): Reading => ({
  name_front: correction.nameFront,
  gender: correction.gender,
  birth_date: correction.birthDate,
  expiry_date: correction.expiryDate,
  nationality_front: correction.nationality,
  nationality_code: correction.nationalityCode,
  identity_number: correction.identityNumber,
})
