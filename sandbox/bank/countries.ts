/*
 * Looks up countries in the i18n-iso-countries tables; a code without an entry is its own name and
 * has '' for three letters.
 */
import codes from 'i18n-iso-countries/codes.json'
import names from 'i18n-iso-countries/langs/en.json'

/** The two-letter codes. */
export const countryCodes = codes.map(([code]) => code!)

export const countryName = (code: string) =>
  [(names.countries as Record<string, string | string[]>)[code] ?? code].flat()[0]!

export const threeLettersOf = (country: string) => codes.find(([code]) => code === country)?.[1] ?? ''
