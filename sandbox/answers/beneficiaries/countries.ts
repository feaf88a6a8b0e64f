import { Endpoints } from '../../../src/core/network/endpoints'
import type { BeneficiaryCurrency } from '../../../src/features/beneficiaries/bankSearch/state'
import type { CountryRules } from '../../../src/features/beneficiaries/shared/vocabulary'
import { answers, refuse } from '../../answering'
import { countryCodes, countryName } from '../../bank/countries'

/** The countries that money can be sent to, and the fields that their banks require for a beneficiary. */

const WORDS = "^[A-Za-z .'&-]*$"
const must = (...fields: string[]) => fields.map((fieldName) => ({ fieldName, required: true }))
const may = (...fields: string[]) => fields.map((fieldName) => ({ fieldName, required: false }))
const iban = (length: number) => ({ length, required: true })
const routing = (code: string, length: number, routingCodeRegex = `^[0-9]{${length}}$`) => ({
  code,
  length,
  routingCodeRegex,
  required: true,
})
const digits = (accountNumberMinLength: number, accountNumberMaxLength: number) => ({
  accountNumberMinLength,
  accountNumberMaxLength,
  accountNumberRegex: '^[0-9]*$',
})

const usual = {
  nativeCurrency: 'USD',
  mandatoryAttributes: must('beneficiaryCity'),
  optionalAttributes: may('beneficiaryState', 'beneficiaryPostalCode', 'beneficiaryMobile'),
  addressMinLength: 3,
  addressMaxLength: 35,
  addressRegex: "^[A-Za-z0-9 ,.'/-]*$",
  addressLine1Required: true,
  formattingRules: {
    accountNumberMinLength: 6,
    accountNumberMaxLength: 34,
    accountNumberRegex: '^[A-Za-z0-9]*$',
    beneficiaryNameMinLength: 3,
    beneficiaryNameMaxLength: 35,
    beneficiaryNameRegex: WORDS,
    beneficiaryCityLength: 35,
    beneficiaryCityRegex: WORDS,
    beneficiaryStateLength: 35,
    beneficiaryStateRegex: WORDS,
    beneficiaryPostalCodeLength: 10,
    beneficiaryPostalCodeRegex: '^[A-Za-z0-9 -]*$',
    beneficiaryMobileNumberMinLength: 7,
    beneficiaryMobileNumberMaxLength: 15,
    beneficiaryMobileNumberRegex: '^[0-9]*$',
  },
} satisfies Partial<CountryRules>

const family = { mandatoryAttributes: must('beneficiaryCity', 'beneficiaryRelationship') }

const particular: Record<string, Partial<CountryRules>> = {
  AE: { nativeCurrency: 'AED', iban: iban(23), optionalAttributes: may('beneficiaryMobile') },
  IN: {
    ...family,
    nativeCurrency: 'INR',
    routingCode: routing('IFSC', 11, '^[A-Z]{4}0[A-Z0-9]{6}$'),
    formattingRules: { ...digits(9, 18), beneficiarySingleNameAllowed: true },
  },
  PK: { ...family, nativeCurrency: 'PKR', iban: iban(24) },
  DE: { nativeCurrency: 'EUR', iban: iban(22) },
  FR: { nativeCurrency: 'EUR', iban: iban(27) },
  GB: { nativeCurrency: 'GBP', iban: iban(22), routingCode: routing('SORT', 6) },
  US: {
    routingCode: routing('ABA', 9),
    mandatoryAttributes: must('beneficiaryCity', 'beneficiaryState', 'beneficiaryPostalCode'),
    optionalAttributes: may('beneficiaryMobile'),
    formattingRules: digits(6, 17),
  },
  EG: { nativeCurrency: 'EGP', iban: iban(29) },
  SA: { nativeCurrency: 'SAR', iban: iban(24) },
  PH: { ...family, nativeCurrency: 'PHP' },
  LK: { ...family, nativeCurrency: 'LKR' },
  NP: { ...family, nativeCurrency: 'NPR' },
  ID: { ...family, nativeCurrency: 'IDR' },
}

export function countryOf(code: string): CountryRules {
  const own = particular[code]
  return {
    code,
    name: countryCodes.includes(code) ? countryName(code) : refuse('INVALID_REQUEST', `There is no country "${code}".`),
    ...usual,
    ...own,
    additionalFields: (own?.mandatoryAttributes ?? usual.mandatoryAttributes).map(({ fieldName }) => ({
      fieldName: fieldName === 'beneficiaryRelationship' ? 'relationship' : fieldName,
    })),
    formattingRules: { ...usual.formattingRules, ...own?.formattingRules },
  }
}

export const QUICK_REMIT_COUNTRIES = ['IN', 'PK', 'PH', 'LK', 'NP', 'ID']
const POPULAR = ['IN', 'PK', 'PH', 'EG', 'GB', 'US', 'DE']

type Groups = { trending?: CountryRules[]; allCountries: CountryRules[] }

/**
 * One endpoint returns a country's rules for its code, and lists of countries for a kind of transfer or for residence.
 */
answers.open(
  'GET',
  Endpoints.GET_COUNTRIES_ENDPOINT('kind'),
  ['kind'],
  ({ params: { kind } }): CountryRules | Groups => {
    if (/^[A-Z]{2}$/.test(kind)) return countryOf(kind)
    if (kind === 'LOCAL') return countryOf('AE')
    if (kind === 'QRT' || kind === 'quick-remit') return { allCountries: QUICK_REMIT_COUNTRIES.map(countryOf) }
    const all = countryCodes.filter((code) => kind === 'COR' || ![...POPULAR, 'AE'].includes(code))
    return {
      trending: POPULAR.map(countryOf),
      allCountries: all.map(countryOf).sort((one, other) => one.name.localeCompare(other.name)),
    }
  },
)

const currencyNames = new Intl.DisplayNames('en', { type: 'currency' })

answers.on('GET', Endpoints.GET_CURRENCIES_ENDPOINT('kind'), ['kind'], (): BeneficiaryCurrency[] =>
  [...new Set(['USD', ...Object.values(particular).flatMap(({ nativeCurrency }) => nativeCurrency ?? [])])].map(
    (code) => ({ code, description: currencyNames.of(code) ?? code }),
  ),
)
