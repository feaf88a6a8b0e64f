import { currentLanguage } from '@/core/i18n/texts'
import { getCountryName } from '@/core/utils/countries'
import { countryCodeTwoDigitMapper } from '@/core/utils/countryCodes'

export type CountryEntry = { code: string; title: string }

export const countryEntry = (code: string): CountryEntry => ({ code, title: getCountryName(code) ?? code })

/** All countries except the given codes, with names in the app's language. */
export function countriesWithout(codes: readonly string[] = []) {
  const { compare } = new Intl.Collator(currentLanguage())
  return [...new Set(Object.values(countryCodeTwoDigitMapper))]
    .flatMap((code) => (code && !codes.includes(code) ? countryEntry(code) : []))
    .sort((one, other) => compare(one.title, other.title))
}
