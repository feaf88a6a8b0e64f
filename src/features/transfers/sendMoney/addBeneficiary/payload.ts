import { getCountryName } from '@/core/utils/countries'
import { attributeValues } from '@/features/beneficiaries/shared/attributes'
import {
  type BankRecord,
  beneCreationEncriptionKey,
  type BeneficiaryDetails,
  QRCountry,
  TransferType,
} from '@/features/beneficiaries/shared/vocabulary'
import { getValidObject } from '../../shared/transferRequest'

/** The beneficiary data entered so far. With an `id`, an existing beneficiary is being changed. */
export type Draft = Partial<BeneficiaryDetails> &
  Pick<BankRecord, 'bankNameDb'> & {
    id?: string
    addressCountry?: { code: string; name: string }
    /** The fields that the bank lacks for an existing beneficiary, by the bank's names. */
    lacking?: string[]
  }

export const OWN_BANK_NAME = 'Velmora'

export const checkIfVelmoraBank = ({ bankName = '', bankNameDb = '', bankCountryISO }: Draft) =>
  bankCountryISO === QRCountry.AE && [bankName, bankNameDb].some((name) => /^velmora\b/i.test(name))

/** An account in the UAE that was saved with another currency keeps the international type. */
export function serviceTypeOf(draft: Draft) {
  if (checkIfVelmoraBank(draft)) return TransferType.WITHIN_VELMORA
  const isLocal = draft.bankCountryISO === QRCountry.AE && (draft.currency ?? 'AED') === 'AED'
  return isLocal ? TransferType.LOCAL : TransferType.INTERNATIONAL
}

export type BenePayload = ReturnType<typeof getBenePayload>

export function getBenePayload(draft: Draft, cancelPayLaterSI: boolean) {
  const serviceTypeCode = serviceTypeOf(draft)
  const { beneficiaryPassport, ...attributes } = attributeValues(draft)
  const documentNumber = beneficiaryPassport || draft.documentNumber
  const account = {
    ...draft,
    source: serviceTypeCode,
    bankSearchType: 'ACCOUNT',
    addressLine2: draft.beneficiaryCity,
    addressLine3: getCountryName(draft.beneficiaryCountryOfResidence, 'en'),
  }
  return getValidObject({
    toBeEncrypted: getValidObject({
      ...Object.fromEntries(beneCreationEncriptionKey.map((name) => [name, account[name]])),
      emailAddress: draft.beneficiaryEmail,
    }),
    serviceTypeCode,
    bankCountryISO: draft.bankCountryISO,
    currency: draft.currency,
    beneficiaryAccountType: draft.beneficiaryAccountType?.toUpperCase(),
    myAccInOtherBank: draft.myAccInOtherBank ?? false,
    nickname: draft.nickname,
    fullName: draft.fullName,
    finalName: draft.finalName,
    ...attributes,
    beneficiaryCountryOfResidence: draft.beneficiaryCountryOfResidence,
    beneficiaryEmail: draft.beneficiaryEmail,
    documentNumber,
    documentType: documentNumber && 'POC',
    newVersion: true,
    existingBeneficiaryId: draft.id,
    cancelPayLaterSI,
  })
}
