import type { LocalFile } from '@/core/files/fileTypes'
import { getBase64FromFormData } from '@/core/files/files'
import { countryCodeTwoDigitMapper } from '@/core/utils/countryCodes'
import type { Reading } from '../customerRecord'
import { type Correction, type Upload, UploadImageType } from './state'

const ImageType = { EID: 'Identity Card', PASSPORT: 'Passport' } as const

/** The body of an upload, front before back; nothing when one of the pictures can't be read. */
export async function getImageDataToUpload(
  uploadType: UploadImageType,
  pictures: LocalFile[],
): Promise<Upload | undefined> {
  const contents = await Promise.all(pictures.map(getBase64FromFormData))
  if (!contents.length || !contents.every(Boolean)) return undefined
  const documents = contents.map((decodedContent = '', at) => ({ decodedContent, documentName: at ? 'Back' : 'Front' }))
  return { fileContents: [{ type: ImageType[uploadType], documents }] }
}

export const fullNameOf = ({ name_front, first_name, middle_name, last_name }: Reading) =>
  name_front || [first_name, middle_name, last_name].filter(Boolean).join(' ')

/** The two-letter code of the holder's nationality. */
export const nationalityOf = ({ nationality_code = '' }: Reading) => countryCodeTwoDigitMapper[nationality_code] ?? ''

export const threeLettersOf = (code: string) =>
  Object.keys(countryCodeTwoDigitMapper).find((key) => countryCodeTwoDigitMapper[key] === code) ?? ''

export const readingOf = (correction: Correction): Reading => ({
  name_front: correction.nameFront,
  gender: correction.gender,
  birth_date: correction.birthDate,
  expiry_date: correction.expiryDate,
  nationality_front: correction.nationality,
  nationality_code: correction.nationalityCode,
  identity_number: correction.identityNumber,
})
