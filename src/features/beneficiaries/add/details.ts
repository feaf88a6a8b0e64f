import { required } from '@/core/components/forms/rules'
import type { Translate } from '@/core/i18n/textKeys'
import { bankFieldsOf } from '../bankSearch/searches'
import {
  accountNumberRules,
  firstNameOf,
  getAddressFieldsValidation,
  getBeneFullNameValidation,
  getNicknameShape,
  getOptionalAttributes,
  type TextRules,
} from '../shared/beneficiaryFieldRules'
import { BankAccountType, QRCountry, TransferType, TransferTypeQR } from '../shared/vocabulary'
import type { DetailFormParams } from './kinds'

export type Values = Record<string, string>

/**
 * The fields of the details form, in display order, with their rules. Transfers in dirhams within the UAE need no
 * address.
 */
export function detailsFormOf({ kind, selectedCountry, searchResponse }: DetailFormParams, t: Translate) {
  const isLocal = kind === TransferType.LOCAL
  const name = getBeneFullNameValidation(selectedCountry, t)
  const address = getAddressFieldsValidation(selectedCountry, t)
  const attributes = getOptionalAttributes(selectedCountry, t)
  const addressLines = isLocal ? [] : address.fieldsSchema
  const addressSchema = isLocal ? [] : attributes.addressSchema
  const detailSchema = isLocal ? [] : attributes.detailSchema
  const currency = {
    [TransferType.LOCAL]: undefined,
    [TransferType.QUICK_REMIT]: undefined,
    [TransferType.NON_AED_LOCAL]: 'USD',
    [TransferType.INTERNATIONAL]: selectedCountry.nativeCurrency ?? 'USD',
  }[kind]

  const initial: Values = {
    beneficiaryAccountType: BankAccountType.INDIVIDUAL,
    ...(!searchResponse.ibanNumber && { accountNumber: '' }),
    ...(currency && { currency }),
    fullName: searchResponse.fullName ?? '',
    nickname: firstNameOf(searchResponse.fullName),
    ...Object.fromEntries([...detailSchema, ...addressLines, ...addressSchema].map((field) => [field.name, ''])),
  }
  const rules: Record<string, TextRules> = {
    accountNumber: accountNumberRules(selectedCountry, t),
    // A name that the bank has confirmed can't be edited.
    fullName: searchResponse.fullName ? [] : name.validations.fullName,
    nickname: getNicknameShape(t),
    beneficiaryRelationship: attributes.isBeneficiaryRelationShipRequired ? [required()] : [],
    ...address.validations,
    ...attributes.validations,
  }
  return { initial, rules, nameProps: name.fieldsProps, addressLines, addressSchema, detailSchema }
}

const quickRemitCodes: Record<string, string> = {
  [QRCountry.IN]: TransferTypeQR.QRIN,
  [QRCountry.PK]: TransferTypeQR.QRPK,
}

function serviceTypeCodeOf({ kind, selectedCountry }: DetailFormParams) {
  if (kind === TransferType.LOCAL) return kind
  return (kind === TransferType.QUICK_REMIT && quickRemitCodes[selectedCountry.code]) || TransferType.INTERNATIONAL
}

/** Trims the texts, and removes empty ones. */
export const filledIn = (values: Record<string, string | undefined>): Values =>
  Object.fromEntries(Object.entries(values).flatMap(([name, text]) => (text?.trim() ? [[name, text.trim()]] : [])))

/** The payload for a new beneficiary. */
export const beneficiaryOf = (step: DetailFormParams, values: Values) =>
  filledIn({
    ...bankFieldsOf(step.searchResponse, step.selectedCountry),
    serviceTypeCode: serviceTypeCodeOf(step),
    bankSearchType: step.bankSearchType,
    accountNumber: step.searchResponse.ibanNumber,
    currency: step.selectedCountry.nativeCurrency,
    ...values,
  })
