import { toLatinDigits } from '@/core/components/forms/textFormats'
import { currentLanguage } from '@/core/i18n/texts'
import { getCountryName, searchedNamesOf } from '@/core/utils/countries'
import { titleCasedString } from '@/core/utils/texts'
import type { Country, CountrySection } from './countries'
import type { Entry } from './searchList'

const inEnglish = (name?: string) => titleCasedString(name).replace(/ (And|Of|The)(?= )/g, (word) => word.toLowerCase())

/** The bank's country names are in English. In Arabic they are translated here. */
export const nameOf = ({ code, name }: Partial<Country>): string =>
  (currentLanguage() === 'ar' && getCountryName(code)) || inEnglish(name)

/**
 * Normalises a text for searching: without capitals, accents and vowel marks, and with one form for Arabic letters and
 * apostrophes that people write in different ways.
 */
function plain(text = '') {
  // Long lists contain mostly such texts.
  if (/^[ -~]*$/.test(text)) return text.toLowerCase().trim()
  return (
    text
      .normalize('NFD')
      .replace(/[\u0300-\u036f\u064b-\u065f\u0640]/g, '')
      .replaceAll('ة', 'ه')
      .replaceAll('ى', 'ي')
      // Names like Abdullah are written in one or two words.
      .replace(/عبد\s+/g, 'عبد')
      .replaceAll('’', "'")
      .toLowerCase()
      .trim()
  )
}

export const isSameText = (one: string, other: string) => plain(one) === plain(other)

/**
 * The input with Latin digits. If it is an amount, as people type it or copy it from the app, only its number is left:
 * "4500.00" for "AED 4,500.00".
 */
export function withPlainAmount(typed: string) {
  const words = toLatinDigits(typed)
    .replace(/[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '')
    .trim()
  const amount = /^[-+]?(?:[A-Z]{3}\s)?(\d[\d,٬]*[.٫]?\d*)$/.exec(words)?.[1]
  return amount ? amount.replace(/[,٬]/g, '').replace('٫', '.') : words
}

/** What may precede a word. The last one is the Arabic article. */
const STARTS = [' ', '-', '(', '/', ' ال']

const NOT_FOUND = 4

/**
 * Returns a function that ranks the texts of an item: 0 if the first one, its title, starts with the input, 1 if another
 * does, such as a country's code, 2 if one contains it, 3 if they have words that start with each of its words ("Saif
 * Rashid" for "Rashid Omar Saif").
 */
function rankerOf(typed: string) {
  const wanted = plain(typed)
  // An input with a number matches only as a whole: the words of "taxi 4" are also in "Taxi to gate 41".
  const words = /\d/.test(wanted) ? [wanted] : wanted.split(/\s+/)
  return (...texts: (string | undefined)[]) => {
    const all = texts.map((text) => plain(text))
    if (all[0]?.startsWith(wanted)) return 0
    if (all.some((text) => text.startsWith(wanted))) return 1
    if (all.some((text) => text.includes(wanted))) return 2
    const whole = ` ${all.join(' ')}`
    return words.every((word) => STARTS.some((start) => whole.includes(start + word))) ? 3 : NOT_FOUND
  }
}

/** Returns a function that tells whether a text matches the input, in any spelling. */
export function finderOf(typed: string) {
  const rankOf = rankerOf(typed)
  return (text?: string) => rankOf(text) < NOT_FOUND
}

/** Returns the items whose texts match the input, in any spelling. The best matches come first. */
export function searchItems<Item>(
  items: readonly Item[],
  typed: string,
  textsOf: (item: Item) => (string | undefined)[],
) {
  const rankOf = rankerOf(typed)
  const ranked = items.map((item) => ({ item, rank: rankOf(...textsOf(item)) }))
  return [0, 1, 2, 3].flatMap((rank) => ranked.filter((one) => one.rank === rank).map(({ item }) => item))
}

/** The texts by which a country is found. */
export const textsOfCountry = (country: Country) => [
  nameOf(country),
  country.name,
  country.code,
  ...searchedNamesOf(country.code),
]

/** Filters the countries of each section by name. */
export function searchCountries(sections: CountrySection[], text: string): CountrySection[] {
  const { compare } = new Intl.Collator(currentLanguage())
  return sections.map(({ title, data }) => {
    // The bank sorts the whole list by English names.
    const inOrder = currentLanguage() === 'ar' && title === 'allCountries'
    const sorted = inOrder ? [...data].sort((one, other) => compare(nameOf(one), nameOf(other))) : data
    return { title, data: searchItems(sorted, text, textsOfCountry) }
  })
}

/** The text of an entry that is shown and searched. */
const textOf = (entry: Entry, key = ''): string => (typeof entry === 'string' ? entry : String(entry[key] ?? ''))

export const searchEntries = (list: Entry[], text: string, key?: string) =>
  searchItems(list, text, (entry) => [textOf(entry, key)])
