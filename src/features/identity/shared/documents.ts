import { DocsToUpload, EfrJourneyTypes } from '@/core/analytics/onboardingTypes'
import { getCountryName } from '@/core/utils/countries'
import { countryCodeTwoDigitMapper } from '@/core/utils/countryCodes'
import { ageOf, bankDay, daysUntil, getFormattedDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import { EFROCRAPIErrorCodes } from './errorCodes'

export const UPLOAD_DOCUMENT_TYPE = { EID: 'EID', PASSPORT: 'PASSPORT', VISA: 'VISA' } as const
export type DocumentType = keyof typeof UPLOAD_DOCUMENT_TYPE

type OcrField =
  | 'name_front'
  | 'first_name'
  | 'middle_name'
  | 'last_name'
  | 'customerName'
  | 'gender'
  | 'user_pic'
  | 'photo'
  | 'birth_date'
  | 'birth_place'
  | 'nationality'
  | 'nationality_code'
  | 'identity_number'
  | 'card_number'
  | 'passport_number'
  | 'visa_number'
  | 'profession'
  | 'sponsor'
  | 'issue_date'
  | 'expiry_date'
export type OcrProperties = Partial<Record<OcrField, string>> & { ppOcrFlag?: boolean; emOcrFlag?: boolean }
export type OcrResult = { properties?: OcrProperties }

export const twoLettersOf = (code = '') => countryCodeTwoDigitMapper[code] ?? ''
/** A document must be valid for at least one more full day. */
export const isDocumentExpired = (expiry?: string) => daysUntil(expiry) < 2

/** The error code of a document that can't be accepted. A wrong age comes before an expired document. */
export function checkDocument({ birth_date, expiry_date }: OcrProperties, type: DocumentType) {
  const age = type === UPLOAD_DOCUMENT_TYPE.EID ? ageOf(birth_date) : Number.NaN
  if (age < 18) return EFROCRAPIErrorCodes.E_UNDER_18
  if (age >= 65) return EFROCRAPIErrorCodes.E_ABOVE_65
  return isDocumentExpired(expiry_date) ? EFROCRAPIErrorCodes.E_INVALID_OCR_EID_EXPIRED : undefined
}

const documentsOwed: Record<string, DocsToUpload[]> = {
  [EfrJourneyTypes.POST_LOGIN]: [DocsToUpload.PASSPORT, DocsToUpload.VISA],
  [EfrJourneyTypes.POST_LOGIN_PASSPORT]: [DocsToUpload.PASSPORT],
  [EfrJourneyTypes.POST_LOGIN_VISA]: [DocsToUpload.VISA],
}
/** The documents that the bank still needs after the account is opened. */
export const getDocsToShow = (journeyType = '') => documentsOwed[journeyType] ?? []

export const getWordCount = (...names: (string | undefined)[]) => names.join(' ').split(' ').filter(Boolean).length

/** The data for the review of a document, by label key. */
export function getCaptureORCData(read: OcrProperties, type: DocumentType) {
  const nationality = getCountryName(twoLettersOf(read.nationality_code)) ?? read.nationality
  const [dob, issueDate, expiryDate] = [read.birth_date, read.issue_date, read.expiry_date].map((day) =>
    getFormattedDate(day),
  )
  const details = {
    EID: { idNumber: read.identity_number && formatEidNo(read.identity_number), expiryDate, nationality, dob },
    PASSPORT: {
      nationality,
      passportNumber: read.passport_number,
      dob,
      birthPlace: read.birth_place,
      issueDate,
      expiryDate,
    },
    VISA: { profession: read.profession, visaNumber: read.visa_number, issueDate, expiryDate },
  }[type]
  return {
    nameFront: read.customerName ?? read.name_front ?? '',
    gender: type === UPLOAD_DOCUMENT_TYPE.EID ? read.gender : undefined,
    userPic: read.user_pic ?? read.photo,
    details,
  }
}

export const getPassportConfirmData = (
  read: OcrProperties,
  appRefId: string,
  countryOfBirth = '',
  ppOcrFailed = false,
) => ({
  ppOcrFlag: read.ppOcrFlag ?? false,
  ppOcrFailed,
  passportName: read.name_front ?? '',
  countryOfBirth,
  nationality: twoLettersOf(read.nationality_code),
  placeOfBirth: read.birth_place ?? '',
  dateOfBirth: bankDay(read.birth_date),
  passportIssueDate: bankDay(read.issue_date),
  passportExpiryDate: bankDay(read.expiry_date),
  passportNo: read.passport_number ?? '',
  appRefId,
})

export const getVisaConfirmData = (read: OcrProperties, appRefId: string) => ({
  companyName: read.sponsor ?? '',
  designation: read.profession ?? '',
  visaIssueDate: bankDay(read.issue_date),
  visaExpiryDate: bankDay(read.expiry_date),
  visaNo: read.visa_number ?? '',
  appRefId,
  emOcrFlag: read.emOcrFlag ?? false,
})

/** Whether a name matches the one on another document. Words may be missing or shortened to their initial. */
export function subsetCheck(name: string, reference: string) {
  const words = name.toLowerCase().split(' ')
  const unused = reference.toLowerCase().split(' ')
  let matched = 0
  let isAnyExact = false
  for (const word of words) {
    const at = unused.findIndex((other) => (word.length <= 1 ? other.startsWith(word) : other === word))
    if (at < 0) continue
    matched += 1
    if (unused.splice(at, 1)[0] === word) isAnyExact = true
  }
  const isWhole = matched === words.length
  const isValidName = (isWhole || matched >= 3) && isAnyExact && words.some((word) => word.length > 1)
  return { isValidName, allPartsMatching: isValidName && isWhole }
}
