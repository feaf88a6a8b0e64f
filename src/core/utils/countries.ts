import currencies from 'country-to-currency'
import arabic from 'i18n-iso-countries/langs/ar.json'
import english from 'i18n-iso-countries/langs/en.json'
import { currentLanguage } from '@/core/i18n/texts'

/** A country's currency, by its two-letter code. */
export const mapCountryToCurrency: Readonly<Record<string, string | undefined>> = currencies

/** The currency of a country; an empty code for an unknown one. */
export const getCurrencyByCountryCode = (countryCode: string | undefined) => ({
  code: mapCountryToCurrency[countryCode ?? ''] ?? '',
})

type Names = Record<string, string | string[] | undefined>

const official: Names = english.countries
/** Customers wouldn't search for these by their official names. */
const everyday: Names = {
  ...official,
  CI: 'Côte d’Ivoire',
  CN: 'China',
  FM: 'Micronesia',
  GM: 'The Gambia',
  IR: 'Iran',
  LA: 'Laos',
  MD: 'Moldova',
  MK: 'North Macedonia',
  PS: 'Palestine',
  RU: 'Russia',
  SY: 'Syria',
  TZ: 'Tanzania',
  VA: 'Vatican City',
}

/** Names that the Arabic list lacks. */
const alsoInArabic: Names = { GB: 'بريطانيا', US: 'أمريكا' }

/** The names that people search for: "United Kingdom", "UK", "Great Britain". The first one is the English name. */
export const searchedNamesOf = (countryCode = ''): string[] =>
  [official[countryCode] ?? [], alsoInArabic[countryCode] ?? []].flat()

/** A country's display name, or its official name in the given language. Undefined for an unknown code. */
export function getCountryName(countryCode = '', language?: string): string | undefined {
  const inEnglish = language ? official : everyday
  const names: Names = (language ?? currentLanguage()) === 'ar' ? arabic.countries : inEnglish
  return [names[countryCode]].flat()[0]
}

/** Translates the English name of a country, as found in documents, to the customer's language. */
export function countryInWords(name: string | undefined) {
  const isNamed = ([, names]: [string, Names[string]]) =>
    [names].flat().some((one) => one?.toLowerCase() === name?.trim().toLowerCase())
  const [code] = Object.entries(official).find(isNamed) ?? []
  return getCountryName(code) ?? name
}

/** The emirates, with the numbers that the bank's forms use. */
export const Emirates = {
  ABU_DHABI: 0,
  AJMAN: 1,
  DUBAI: 2,
  FUJAIRAH: 3,
  RAS_AL_KHAIMAH: 4,
  SHARJAH: 5,
  UMM_AL_QUWAIN: 6,
} as const
