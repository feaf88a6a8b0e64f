/*
 * Describes the form for an international beneficiary as data, and turns its values into the
 * payload that saves it. The fields depend on the country's rules and the chosen account type, so
 * the list has to be built again when that type changes. A single bank code gets its label and
 * rules from getCodeType, which shares the IBAN rules with the form. The id of a field links the
 * two halves: the form's values are copied into the payload under it.
 */
import { matches, required } from '@/core/components/forms/rules'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { textsIn } from '@/core/i18n/texts'
import { titleCasedString } from '@/core/utils/texts'
import { fillPattern, RegEx } from '@/core/utils/validators'
import type { CodeSpecs } from '../add/components/BankSearchStep'
import { filledIn, type Values } from '../add/details'
import type { DetailFormParams } from '../add/kinds'
import { bankFieldsOf } from '../bankSearch/searches'
import type { BankSearchType } from '../bankSearch/state'
import { getBeneficiaryRelationShipList } from '../shared/attributes'
import {
  getNicknameShape,
  ibanRules,
  routingCodeRules,
  swiftRules,
  type TextRules,
} from '../shared/beneficiaryFieldRules'
import { BankAccountType, BENEFICIARY_TYPE, type CountryRules, TransferType } from '../shared/vocabulary'

export type FormField = {
  type: 'header' | 'input' | 'iban' | 'bottomSheet'
  /** The key of its value in the form and in the payload. */
  id: string
  label: string
  tip?: string
  validation?: TextRules
  options?: { value: string; label: string }[]
  inputType?: 'numeric'
  length?: number
}

/**
 * Offered like an account type, but kept outside BankAccountType. It also decides whether the form
 * asks for finalName.
 */
export const EXCHANGE_HOUSE = 'exAccount'

/** The common names of the routing codes. */
const ROUTING_CODES: Record<string, string> = {
  TRNO: 'Transit',
  BSB: 'BSB',
  IFSC: 'IFSC',
  NZBA: 'BSB',
  SORT: 'Sort',
  UKSORT: 'Sort',
  ABA: 'FedWire',
}

function getRoutingCode(country: CountryRules, t: Translate): CodeSpecs {
  // A code with no common name is shown as it is: SORT becomes Sort, while an unlisted XYZ stays
  // XYZ. A country without a routing code gives an empty name.
  const { code = '', length } = country.routingCode ?? {}
  const values = { name: ROUTING_CODES[code] ?? code, length }
  return {
    label: t('beneficiaryForm.routingCode', values),
    tip: t('beneficiaryForm.routingCodeTip', values),
    validation: routingCodeRules(country, t, t('beneficiaryForm.routing_code', values)),
  }
}

function getIbanFieldSpecs(country: CountryRules, t: Translate): CodeSpecs {
  const length = country.iban?.length
  // Gives the error text for an IBAN of the wrong length: if the country's length is 23, one of 22
  // fails and one of 23 gives false. An empty value gives false too, and is left to the rules that
  // follow.
  const isOfLength = (iban: string) =>
    Boolean(iban) && iban.length !== Number(length) && t('beneficiaryForm.iban_code', { length })
  return { label: t('beneficiaryForm.iban'), validation: [isOfLength, ...ibanRules(country, t)] }
}

const getSwiftFieldSpecs = (_: CountryRules, t: Translate): CodeSpecs => ({
  label: t('beneficiaryForm.swift'),
  validation: swiftRules(t),
})

/** The field for a code that identifies a bank in the country. */
export const getCodeType = (type: BankSearchType, country: CountryRules, t: Translate) =>
  ({ iban: getIbanFieldSpecs, swift: getSwiftFieldSpecs, 'routing-code': getRoutingCode })[type](country, t)

const getAccountType = (t: Translate) => [
  ...Object.values(BankAccountType).map((value) => ({ value, label: t(`moneyTransferBene.accountType.${value}`) })),
  { value: EXCHANGE_HOUSE, label: t(`moneyTransferBene.accountType.${EXCHANGE_HOUSE}`) },
]

/** The fields of a beneficiary in a country, in display order. An account of an exchange house has one more. */
export function addFieldOnExchangeAccountType(accountType: string | undefined, country: CountryRules, t: Translate) {
  const text = textsIn('beneficiaryForm')
  const header = (id: string): FormField => ({ type: 'header', id, label: text(id, { defaultValue: '' }) })
  // more is spread last, so what a caller gives replaces the defaults. A validation given there
  // drops required, and has to name it again if the field must still be filled in.
  const input = (id: string, more?: Partial<FormField>): FormField => ({
    type: 'input',
    id,
    label: text(id, { defaultValue: '' }),
    validation: [required()],
    ...more,
  })
  const sheet = (id: string, options: FormField['options']) => input(id, { type: 'bottomSheet', options })
  // Makes a rule from a shared pattern by filling in its limits. The mobile number has 10 as both
  // minimum and maximum, so no other length is meant to match.
  const sized = (pattern: string, min: number, max: number, error: KeyIn<'beneficiaryForm'>) =>
    matches(fillPattern(pattern, { min, max, splChars: ' ' }), text(error))

  // Without additionalFields this gives undefined, so the extra fields drop out and the mobile
  // number takes its optional form.
  const requires = (name: string) => country.additionalFields?.some(({ fieldName }) => fieldName === name)
  const mobileRule = sized(RegEx.NUMERIC_LIMIT, 10, 10, 'mobile_number')
  const mobile = { tip: text('mobileTip'), inputType: 'numeric', length: 10 } as const
  const addressLine = (lineno: number) =>
    input(`addressLine${lineno}`, {
      label: t('moneyTransferBene.addressline', { lineno }),
      length: 50,
      validation: [required(), sized(RegEx.ALPHA_NUMERIC_SPL_CHARS_LIMIT, 2, 50, 'addressError')],
    })

  // Unmet conditions leave false or undefined in the list, and the filter at the end takes them
  // out. The order here is the order on the page.
  return [
    header('accountDetails'),
    sheet('beneficiaryAccountType', getAccountType(t)),
    country.iban
      ? input('accountNumber', { type: 'iban', validation: getIbanFieldSpecs(country, t).validation })
      : input('accountNumber', {
          inputType: 'numeric',
          validation: [required(), sized(RegEx.ALPHA_NUMERIC_LIMIT, 7, 50, 'accountError')],
        }),
    input('fullName', {
      tip: text('fullNameTip'),
      validation: [required(), matches(new RegExp(RegEx.ALPHABETS_ONLY_WITH_SPACE), text('fullNameError'))],
    }),
    accountType === EXCHANGE_HOUSE && input('finalName', { tip: text('finalNameTip') }),
    header('beneficiaryDetails'),
    input('nickname', { tip: text('nicknameTip'), validation: getNicknameShape(t) }),
    requires('mobileNumber')
      ? input('mobileNumber', { ...mobile, validation: [required(), mobileRule] })
      : input('mobileNumber', { ...mobile, label: text('optionalMobileNumber'), validation: [mobileRule] }),
    requires('passport') && input('documentNumber', { validation: [] }),
    requires('relationship') && sheet('relationship', getBeneficiaryRelationShipList(t)),
    header('beneficiaryAddress'),
    requires('beneficiaryCity') && input('beneficiaryCity'),
    requires('beneficiaryState') && input('beneficiaryState'),
    ...[1, 2, 3].map(addressLine),
    requires('beneficiaryPostalCode') && input('beneficiaryPostalCode'),
  ].filter((field): field is FormField => Boolean(field))
}

/** The payload for saving the beneficiary. `values` are those of the visible fields. */
export function generateIntlBenePostRequest(values: Values, step: DetailFormParams & { selectedCurrency?: string }) {
  const { kind, selectedCountry, selectedCurrency, searchResponse } = step
  // The ISO code is taken out of the bank's fields because the payload sends it under another
  // name, beneficiaryCountryISO.
  const { bankCountryISO, ...bank } = bankFieldsOf(searchResponse, selectedCountry)
  // Later entries win: the bank's fields replace form values with the same key, and the
  // title-cased bankCountry replaces the bank's own. A missing or empty currency falls back to the
  // country's native one.
  return filledIn({
    ...values,
    ...bank,
    bankCountry: titleCasedString(bank.bankCountry),
    serviceTypeCode: kind === TransferType.QUICK_REMIT ? BENEFICIARY_TYPE.QR : BENEFICIARY_TYPE.INTERNATINAL,
    beneficiaryCountryISO: bankCountryISO,
    beneficiaryCurrency: selectedCurrency || selectedCountry.nativeCurrency,
  })
}
