import { atMost, email, matches } from '@/core/components/forms/rules'
import type { Translate } from '@/core/i18n/textKeys'
import { type AttributeName, attributesIn, beneficiaryAttributes } from '@/features/beneficiaries/shared/attributes'
import {
  accountNumberRules,
  attributeRules,
  getAddressFieldsValidation,
  getBeneFullNameValidation,
  getNicknameShape,
  ibanRules,
  routingCodeRules,
  swiftRules,
  type TextRules,
} from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import type { CountryRules } from '@/features/beneficiaries/shared/vocabulary'
import { INPUT_NAME_TYPES } from '../moneyTransferConstants'

export const isRoutingCode = (name: string, country: CountryRules) =>
  name === 'routingCode' || name === country.routingCode?.code

/** Required if the bank reports them missing, whatever the country's rules say. */
const INDISPENSABLE: string[] = ['beneficiaryCity', 'beneficiaryRelationship'] satisfies AttributeName[]

/** Whether a field is optional for banks of the country. */
export const isOptionalIn = (country: CountryRules, name: string) =>
  name === INPUT_NAME_TYPES.beneEmail || (!INDISPENSABLE.includes(name) && attributesIn(country).get(name) === false)

export function personalDetailValidations(country: CountryRules, t: Translate): Record<string, TextRules> {
  const { fullName } = getBeneFullNameValidation(country, t).validations
  const limits = country.formattingRules ?? {}
  const { beneficiaryMobileNumberMinLength: min = 7, beneficiaryMobileNumberMaxLength: max = 15 } = limits
  const mobileError = t('sendMoney.addBeneficiary.beneMobileNumberLengthError', { min, max })
  return {
    ...getAddressFieldsValidation(country, t).validations,
    ...Object.fromEntries(Object.keys(beneficiaryAttributes).map((name) => [name, attributeRules(name, country, t)])),
    beneficiaryMobile: [`^.{${min},${max}}$`, limits.beneficiaryMobileNumberRegex ?? '^[0-9]*$'].map((regex) =>
      matches(new RegExp(regex), mobileError),
    ),
    fullName,
    // The account type is that of the exchange house, so it has no effect on the final beneficiary.
    finalName: fullName.map((rule) => (value) => value && rule(value, {})),
    nickname: getNicknameShape(t),
    beneficiaryEmail: [email(t('validation.email')), atMost(100)],
  }
}

export const addBeneValidations = (country: CountryRules, t: Translate): Record<string, TextRules> => ({
  swiftCode: swiftRules(t),
  iban: ibanRules(country, t),
  accountNumber: accountNumberRules(country, t),
  routingCode: routingCodeRules(country, t),
})
