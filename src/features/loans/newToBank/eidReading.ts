import { useAppSelector } from '@/core/state/useAppSelector'
import { countryCodeTwoDigitMapper } from '@/core/utils/countryCodes'

/** The fields read from an Emirates ID. Unreadable ones are missing. */
export type EidReading = {
  name?: string
  gender?: string
  /** A two-letter code. */
  nationality?: string
  emiratesId?: string
  dateOfBirth?: string
  expiryDate?: string
}

type RecognitionField =
  'name_front' | 'nationality_code' | 'nationalityCode' | 'identity_number' | 'birth_date' | 'expiry_date'
type Fields = EidReading & Partial<Record<RecognitionField, string>>
export type ReadCard = Fields & { properties?: Fields }

/** The bank uses either its own field names or those of the recognition service. */
export function readingOf({ properties, ...data }: ReadCard = {}): EidReading {
  const read = { ...data, ...properties }
  const code = read.nationalityCode || read.nationality_code || read.nationality || ''
  const gender = read.gender?.charAt(0).toUpperCase()
  return {
    name: read.name || read.name_front,
    gender: gender === 'M' || gender === 'F' ? gender : undefined,
    nationality: code.length === 2 ? code : countryCodeTwoDigitMapper[code],
    emiratesId: read.emiratesId || read.identity_number,
    dateOfBirth: read.dateOfBirth || read.birth_date,
    expiryDate: read.expiryDate || read.expiry_date,
  }
}

/** The fields read from the card, or the applicant's corrected version. */
export const useReading = () =>
  useAppSelector(({ loans }) => {
    const { eidtOCR, uploadEid } = loans.personalLoanJourney.ocr
    return eidtOCR.editedOCR ?? uploadEid.response
  })
