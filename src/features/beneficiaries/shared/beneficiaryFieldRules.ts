/**
 * The rules of a country's banks for the data of a beneficiary, for `useForm`. Without a country, nothing is required.
 */
import { matches, required, type Rule } from '@/core/components/forms/rules'
import type { Translate } from '@/core/i18n/textKeys'
import { validIban } from '@/core/journey/numberRules'
import { fillPattern, RegEx } from '@/core/utils/validators'
import '../texts'
import { type AttributeName, attributeOf, attributesIn, attributesOf } from './attributes'
import { BankAccountType, type CountryRules } from './vocabulary'

type Country = Partial<CountryRules> | null | undefined
export type TextRules = Rule<string>[]

export type FieldSchema<Name = string> = {
  name: Name
  required: boolean
  fieldsProps: { maxLength?: number; minLength?: number; tip?: string }
}

const when = (condition: unknown, rule: () => Rule<string>) => (condition ? [rule()] : [])
const filled = (t: Translate) => required(t('validation.cannotBeEmpty'))
export const patternRules = (regex: string | undefined, t: Translate) =>
  when(regex, () => matches(new RegExp(regex!), t('moneyTransferBene.invalidOptionalField')))
const between =
  (min: number, max: number, message: string): Rule<string> =>
  (value) =>
    Boolean(value) && (value.trim().length < min || value.trim().length > max) && message

export const NICKNAME_LENGTH = 50

export const getNicknameShape = (t: Translate): TextRules => [
  filled(t),
  matches(new RegExp(RegEx.REGEX_NICKNAME), t('validation.nicknameValidationError')),
]

/** The suggested nickname. Empty if the name contains characters that a nickname can't have. */
export function firstNameOf(fullName = '') {
  const [first = ''] = fullName.trim().split(/\s+/)
  return new RegExp(RegEx.REGEX_NICKNAME).test(first) ? first : ''
}

type Named = {
  values: { fullName?: string; nickname?: string }
  set: (name: 'fullName' | 'nickname', value: string) => void
}

/** Changes the name in a form, and the suggested nickname with it, unless the customer has changed the nickname. */
export const nameChanger = (form: Named) => (fullName: string) => {
  if (form.values.nickname === firstNameOf(form.values.fullName)) form.set('nickname', firstNameOf(fullName))
  form.set('fullName', fullName)
}

export const swiftRules = (t: Translate): TextRules => [
  filled(t),
  matches(new RegExp(RegEx.SWIFT_CODE), t('utilityTips.swiftCodeHelper')),
]

export const ibanRules = (country: Country, t: Translate): TextRules => [filled(t), validIban(country?.code)]

/** An account at this bank. */
export const ownBankAccountRules = (t: Translate): TextRules => [
  filled(t),
  matches(/^\d{11,12}$/, t('global.enter12digitBankAccountNumberMessage')),
]

/** An account abroad: its IBAN if the country uses IBANs, otherwise its number. */
export function accountNumberRules(country: Country, t: Translate): TextRules {
  if (country?.iban?.required) return ibanRules(country, t)
  const { accountNumberMinLength: min, accountNumberMaxLength: max, ...rest } = getOptionalAttributes(country, t)
  return [
    filled(t),
    ...patternRules(rest.accountNumberRegex, t),
    between(min, max, t('moneyTransferBene.lengthBetween', { min, max })),
  ]
}

/** "IFSC code", "Sort code" … Unknown kinds are called "routing code". */
export const getRoutingCodeName = (type: string | undefined, t: Translate) =>
  t(`moneyTransferBene.routingCodeType.${type}`, { defaultValue: t('moneyTransferBene.routingCodeType.default') })

/** Only transit numbers may be shorter than their country's length. */
export function routingCodeRules(country: Country, t: Translate, ownMessage?: string): TextRules {
  if (!country?.routingCode) return []
  const { code, length, routingCodeRegex } = country.routingCode
  const message =
    ownMessage ?? t('moneyTransferBene.routingCode.invalid', { routingCode: getRoutingCodeName(code, t), length })
  return [
    filled(t),
    matches(fillPattern(RegEx.ALPHA_NUMERIC_LIMIT, { min: code === 'TRNO' ? 0 : length, max: length }), message),
    ...when(routingCodeRegex, () => matches(new RegExp(routingCodeRegex), message)),
  ]
}

export function getAddressFieldsValidation(country: Country, t: Translate) {
  const validations: Record<string, TextRules> = {}
  const { addressMaxLength, addressMinLength: min, addressRegex } = country ?? {}
  const fieldsSchema = (['addressLine1', 'addressLine2', 'addressLine3'] as const).map((name): FieldSchema => {
    const isRequired = Boolean(country?.[`${name}Required`])
    validations[name] = [
      ...when(isRequired, () => filled(t)),
      ...patternRules(addressRegex, t),
      ...when(min, () => between(min!, Infinity, t('kit.tooShort', { count: Number(min) }))),
    ]
    return { name, required: isRequired, fieldsProps: { maxLength: addressMaxLength } }
  })
  return { validations, fieldsSchema, addressLength: addressMaxLength }
}

const mobileLengthOf = (country: Country) => {
  const { beneficiaryMobileNumberMinLength: min = 7, beneficiaryMobileNumberMaxLength: max = 15 } =
    country?.formattingRules ?? {}
  return { min, max }
}

/** The properties of an attribute's form field. */
export function attributeSchema(
  name: AttributeName,
  isRequired: boolean,
  country: Country,
  t: Translate,
): FieldSchema<AttributeName> {
  const { tip, maxLength } = attributeOf(name)
  const ownLength =
    name === 'beneficiaryMobile' ? mobileLengthOf(country).max : country?.formattingRules?.[`${name}Length`]
  return { name, required: isRequired, fieldsProps: { maxLength: ownLength ?? maxLength, tip: tip && t(tip) } }
}

export function attributeRules(name: string, country: Country, t: Translate): TextRules {
  if (name !== 'beneficiaryMobile') return patternRules(country?.formattingRules?.[`${name}Regex`], t)
  const limits = mobileLengthOf(country)
  return [matches(fillPattern(RegEx.NUMERIC_LIMIT, limits), t('validation.beneMobileNumberError', limits))]
}

export function getOptionalAttributes(country: Country, t: Translate) {
  const attributes = attributesIn(country ?? {})
  const validations: Record<string, TextRules> = {}
  // Selected from a list, so it needs no text rules.
  for (const [name, isRequired] of attributes)
    if (name !== 'beneficiaryRelationship')
      validations[name] = [...when(isRequired, () => filled(t)), ...attributeRules(name, country, t)]

  const schemaOf = (names: AttributeName[]) =>
    names.filter((name) => attributes.has(name)).map((name) => attributeSchema(name, attributes.get(name)!, country, t))
  const limits = country?.formattingRules ?? {}
  return {
    validations,
    addressSchema: schemaOf(attributesOf('address')),
    detailSchema: schemaOf(attributesOf('person')),
    isBeneficiaryRelationShipRequired: Boolean(attributes.get('beneficiaryRelationship')),
    accountNumberMinLength: limits.accountNumberMinLength ?? 1,
    accountNumberMaxLength: limits.accountNumberMaxLength ?? 34,
    accountNumberRegex: limits.accountNumberRegex,
  }
}

const isCompany = (values: unknown) =>
  (values as Record<string, string> | undefined)?.beneficiaryAccountType === BankAccountType.COMPANY

/** For companies, one word is enough, whatever the country's rules say. */
export function getBeneFullNameValidation(country: Country, t: Translate) {
  const limits = country?.formattingRules ?? {}
  const { beneficiaryNameMinLength: min, beneficiaryNameMaxLength: max, beneficiarySingleNameAllowed } = limits
  const hasLimits = min !== undefined && max !== undefined
  const firstAndLast = matches(/\S\s+\S/, t('moneyTransferBene.singleNameNotAlloed'))
  const fullName: TextRules = [
    filled(t),
    ...when(!beneficiarySingleNameAllowed, () => (name, values) => !isCompany(values) && firstAndLast(name, values)),
    ...when(hasLimits, () => between(min!, max!, t('validation.beneFullNameLengthError', { min, max }))),
    ...patternRules(limits.beneficiaryNameRegex, t),
  ]
  return { validations: { fullName }, fieldsProps: hasLimits ? { maxLength: max, minLength: min } : {} }
}
