import { email, matches } from '@/core/components/forms/rules'
import type { Translate } from '@/core/i18n/textKeys'
import {
  accountNumberRules,
  getAddressFieldsValidation,
  getBeneFullNameValidation,
  getNicknameShape,
  ibanRules,
  patternRules,
  routingCodeRules,
  swiftRules,
  type TextRules,
} from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import type { CountryAttribute, CountryRules } from '@/features/beneficiaries/shared/vocabulary'
import { INPUT_NAME_TYPES } from '../moneyTransferConstants'
import '../texts'

export const isRoutingCode = (name: string, country: CountryRules) =>
  name === 'routingCode' || name === country.routingCode?.code

const { beneEmail, beneMobile, benePassport, benePostalCode, beneState } = INPUT_NAME_TYPES
const DISPENSABLE: string[] = [beneState, benePostalCode, benePassport, beneMobile]

/** The countries' lists have two names for the mobile number. */
export const nameOfAttribute = ({ fieldName }: CountryAttribute) =>
  fieldName === 'beneficiaryMobileNumber' ? beneMobile : fieldName

/** Whether the country's banks do without a field. */
export const isOptionalIn = ({ optionalAttributes = [] }: CountryRules, name: string) =>
  name === beneEmail ||
  (DISPENSABLE.includes(name) && optionalAttributes.some((one) => !one.required && nameOfAttribute(one) === name))

export function personalDetailValidations(country: CountryRules, t: Translate): Record<string, TextRules> {
  const { fullName } = getBeneFullNameValidation(country, t).validations
  const limits = country.formattingRules ?? {}
  const { beneficiaryMobileNumberMinLength: min = 7, beneficiaryMobileNumberMaxLength: max = 15 } = limits
  const mobileError = t('sendMoney.addBeneficiary.beneMobileNumberLengthError', { min, max })
  return {
    ...getAddressFieldsValidation(country, t).validations,
    beneficiaryCity: patternRules(limits.beneficiaryCityRegex, t),
    beneficiaryState: patternRules(limits.beneficiaryStateRegex, t),
    beneficiaryPostalCode: patternRules(limits.beneficiaryPostalCodeRegex, t),
    beneficiaryMobile: [`^.{${min},${max}}$`, limits.beneficiaryMobileNumberRegex ?? '^[0-9]*$'].map((regex) =>
      matches(new RegExp(regex), mobileError),
    ),
    fullName,
    finalName: fullName.map((rule) => (value, values) => value && rule(value, values)),
    nickname: getNicknameShape(t),
    beneficiaryEmail: [email(t('validation.email'))],
  }
}

export const addBeneValidations = (country: CountryRules, t: Translate): Record<string, TextRules> => ({
  swiftCode: swiftRules(t),
  iban: ibanRules(country, t),
  accountNumber: accountNumberRules(country, t),
  routingCode: routingCodeRules(country, t),
})
