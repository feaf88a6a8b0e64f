import type { CaptureTexts } from '@/core/documents/DocumentUploadView'
import type { LocalFile } from '@/core/files/fileTypes'
import { UploadImageType } from '@/core/utils/documents'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { RegEx } from '@/core/utils/validators'
import { getOCRDocumentKey } from '@/features/profile/docVault/kinds'
import { PERFORM_OCR_ERROR_CODES } from './localEquitiesConstants'
import type { CustomerDetails, DocumentKind, ReviewDetails, TradingCountry } from './types'

const getI18nDocumentKey = (type: DocumentKind) => (type === UploadImageType.EIDA ? 'eid' : 'passport')

/** The texts of the upload page, which depend on whether the bank has the document already. */
export function getStringDataToDisplay(type: DocumentKind, frontFile?: LocalFile): CaptureTexts {
  const base = `codes.wealthOnboarding.localEquities.uploadDocument.${getI18nDocumentKey(type)}`
  const same = ['frontTitle', 'frontText', 'backTitle', 'backText', 'tipsLabel', 'tipsTitle', 'tipsMessage']
  return {
    ocrDocumentType: getOCRDocumentKey(type),
    title: `${base}.${frontFile ? 'header' : 'captureHeader'}`,
    heading: frontFile ? `${base}.title` : '',
    subHeading: `${base}.${frontFile ? 'alreadyUploadMsg' : 'uploadMessage'}`,
    ...Object.fromEntries(same.map((name) => [name, `${base}.${name}`])),
    submitBtnLabel: 'codes.wealthOnboarding.localEquities.uploadDocument.submitBtnLabel',
  }
}

/** The securities arm's field names for the rows of the review. */
export const ocrFields = {
  idNo: 'identityNumber',
  issueDate: 'dateOfIssue',
  expiryDate: 'dateOfExpiry',
  nationality: 'nationality',
  dob: 'dateOfBirth',
} as const

type RejectionKey = KeyIn<'codes.wealthOnboarding.localEquities.postOcErrorCodes'>
const rejections: Record<string, [eid: RejectionKey, passport: RejectionKey] | undefined> = {
  [PERFORM_OCR_ERROR_CODES.BIRTH_DATE_NOT_VALID]: ['birthDateMisMatchEid', 'birthDateMisMatchPassport'],
  [PERFORM_OCR_ERROR_CODES.DOCUMENT_SIZE_TYPE_INVALID]: ['sizeExceeded', 'sizeExceeded'],
  [PERFORM_OCR_ERROR_CODES.EXPIRY_DATE_NOT_VALID]: ['eidExpired', 'passportExpired'],
  [PERFORM_OCR_ERROR_CODES.ID_NUMBER_NOT_VALID]: ['eidMisMatch', 'passportMisMatch'],
}

/** The heading's key for a refused document. */
export function getBannerMsgs(errorCode: string, type: DocumentKind) {
  const [eid, passport] = rejections[errorCode] ?? (['invalidEid', 'inValidPassport'] as const)
  return `codes.wealthOnboarding.localEquities.postOcErrorCodes.${type === UploadImageType.EIDA ? eid : passport}` as const
}

export const CustomerDetailsInitialState: CustomerDetails = {
  firstName: '',
  lastName: '',
  arabicName: '',
  mobileNumber: '',
  email: '',
  addressCountry: '',
  addressCity: '',
  addressLine: '',
  addressPOBox: '',
  portfolioOptions: 'Cash',
}

function validateField(value: string, pattern: string, t: Translate, min: number, max: number) {
  if (!value.trim()) return t('validation.cannotBeEmpty')
  if (!new RegExp(pattern).test(value)) return t('validation.invalid_format')
  return value.length < min || value.length > max ? t('validation.fullname_length').replace('50', String(max)) : ''
}

/** The error text of each field. Empty for valid ones. */
export function validateFields(values: CustomerDetails, t: Translate, poBoxNumeric: boolean, withArabicName: boolean) {
  const { addressPOBox, arabicName, addressCity, addressLine } = values
  const lettersAnd = (signs: string) => RegEx.ALPHA_NUMERIC_SPL_CHARS_ONLY.replace('splChars', signs)
  const poBox = poBoxNumeric ? RegEx.POSITIVE_NUMERIC_ONLY : RegEx.ALPHA_NUMERIC_ONLY
  return {
    arabicName: withArabicName ? validateField(arabicName, RegEx.ARABIC_NAME, t, 2, 40) : '',
    addressCity: validateField(addressCity, lettersAnd(' '), t, 2, 40),
    addressPOBox: poBoxNumeric || addressPOBox ? validateField(addressPOBox, poBox, t, 2, 10) : '',
    addressLine: validateField(addressLine, lettersAnd('_ '), t, 2, 40),
  }
}

/**
 * If the country has several cities, the customer has chosen one. Otherwise the entered city is sent with the ids of
 * the only one.
 */
export function reviewDetailsOf(
  values: CustomerDetails,
  { code, cities = [] }: TradingCountry,
  withArabicName: boolean,
): ReviewDetails {
  const city = cities.length > 1 ? cities.find(({ cityName }) => cityName === values.addressCity) : cities[0]
  return {
    mobileNumber: values.mobileNumber,
    emailId: values.email,
    address: values.addressLine,
    addressCountryCode: code,
    poBox: values.addressPOBox,
    arabicName: withArabicName ? values.arabicName : '',
    city: values.addressCity,
    ...(city && {
      tradeNetCityId: city.cityId,
      tradeNetRegionId: city.regionId,
      tradeNetCityName: city.cityName,
      tradeNetRegionName: city.regionName,
    }),
  }
}
