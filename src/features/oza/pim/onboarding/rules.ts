import { ageOf } from '@/core/utils/dates'
import { type Fatca, fatcaOf, type TaxResidency, US_QUESTIONS } from '@/features/applicant/tax/tax'
import type { DeliveryAddress } from '@/features/identity/onboarding/components/useAddressFields'
import { isDocumentExpired, type OcrProperties } from '@/features/identity/shared/documents'
import { EFROCRAPIErrorCodes, EtbChildOnboardingErrorCodes } from '@/features/identity/shared/errorCodes'

/** The error code of a child's Emirates ID that can't be accepted. A wrong age comes before an expired card. */
export function checkChildId({ identity_number, birth_date, expiry_date }: OcrProperties) {
  if (!identity_number) return EFROCRAPIErrorCodes.E_OCR_UNABLE_TO_PROCESS
  const age = ageOf(birth_date)
  if (age < 12) return EtbChildOnboardingErrorCodes.E_INVALID_OCR_AGE_UNDER_12
  if (age > 17) return EtbChildOnboardingErrorCodes.E_INVALID_OCR_AGE_ABOVE_17
  return isDocumentExpired(expiry_date) ? EFROCRAPIErrorCodes.E_INVALID_OCR_EID_EXPIRED : undefined
}

export type TaxDeclaration = { fatca: Fatca; countriesWithTaxNumber: TaxResidency[] }
export const nothingDeclared: TaxDeclaration = {
  fatca: fatcaOf(
    [],
    US_QUESTIONS.filter((question) => question !== 'inCareOfOrHoldMail'),
  ),
  countriesWithTaxNumber: [],
}

type TaxForm = TaxDeclaration & { sourceOfFunds: string; placeOfBirth: string; countryOfBirth: string }

export const formatTaxDetailsRequest = ({
  fatca,
  countriesWithTaxNumber,
  sourceOfFunds,
  placeOfBirth,
  countryOfBirth,
}: TaxForm) => ({
  crsDetailsDto: {
    placeOfBirth,
    countryOfBirth,
    taxPayerOtherThanUsAndUae: countriesWithTaxNumber.length > 0,
    countriesWithTaxNumber: countriesWithTaxNumber.map(({ code, taxNumber }) => ({ taxCountry: code, taxNumber })),
  },
  fatcaDetailsDto: fatca,
  remittanceCountryList: [],
  sourceOfFunds: sourceOfFunds.toUpperCase(),
})
export type TaxRequest = ReturnType<typeof formatTaxDetailsRequest>

const OZA_BRANCH_CODE = '006'
const DeliveryPlaces = { WORK: 'EMPLOYER', RESIDENTIAL: 'HOME' } as const

type Opening = { name: string; deviceId: string; doNotCall: boolean }

/** The bank requires three addresses. For a child, all of them are the home address. */
export function accountRequestOf(
  { flat, building, area, emirate }: DeliveryAddress,
  { name, deviceId, doNotCall }: Opening,
) {
  const lines = [flat, building, area, emirate].map((line) => line.trim())
  const home = { emirate, fullAddress: lines.filter(Boolean).join(', ') }
  return {
    nameOnPassport: name,
    debitCardName: name,
    sourceBranchId: OZA_BRANCH_CODE,
    sourceBranch: OZA_BRANCH_CODE,
    purposeOfAccountOpening: '',
    industriesApplicable: [],
    area: emirate,
    deviceId,
    doNotCall,
    deliveryAddressType: DeliveryPlaces.RESIDENTIAL,
    addressDetailsDto: [
      { addressType: DeliveryPlaces.RESIDENTIAL, ...home },
      { addressType: 'PERMANENT', country: 'UAE', ...home },
      { addressType: DeliveryPlaces.WORK, ...home },
    ],
  }
}
export type AccountRequest = ReturnType<typeof accountRequestOf>
