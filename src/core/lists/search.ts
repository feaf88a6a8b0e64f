import { currentLanguage } from '@/core/i18n/texts'
import { searchedNamesOf, getCountryName } from '@/core/utils/countries'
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
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u064b-\u065f\u0640]/g, '')
    .replaceAll('ة', 'ه')
    .replaceAll('ى', 'ي')
    .replaceAll('’', "'")
    .toLowerCase()
    .trim()
}

export const isSameText = (one: string, other: string) => plain(one) === plain(other)

/** What may precede a word. The last one is the Arabic article. */
const STARTS = [' ', '-', '(', '/', ' ال']

/**
 * Returns a function that tells whether a text contains the input, in any spelling, or has words that start with each of
 * its words: "Saif Rashid" finds "Rashid Omar Saif".
 */
export function finderOf(typed: string) {
  const wanted = plain(typed)
  const words = wanted.split(/\s+/)
  return (text?: string) => {
    const whole = ` ${plain(text)}`
    return whole.includes(wanted) || words.every((word) => STARTS.some((start) => whole.includes(start + word)))
  }
}

/**
 * Returns the items whose texts together contain the input or its words. Those with a text that starts with the input
 * come first, then those that contain it as it was typed.
 */
export function searchItems<Item>(
  items: readonly Item[],
  typed: string,
  textsOf: (item: Item) => (string | undefined)[],
) {
  const [isFound, wanted] = [finderOf(typed), plain(typed)]
  const placeIn = (text?: string) => {
    const at = plain(text).indexOf(wanted)
    return at > 0 ? 1 : at < 0 ? 2 : 0
  }
  return items
    .filter((item) => isFound(textsOf(item).join(' ')))
    .map((item) => ({ item, place: Math.min(...textsOf(item).map(placeIn)) }))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item)
}

/** Filters the countries of each section by name. */
export function searchCountries(sections: CountrySection[], text: string): CountrySection[] {
  const { compare } = new Intl.Collator(currentLanguage())
  return sections.map(({ title, data }) => {
    // The bank sorts the whole list by English names.
    const inOrder = currentLanguage() === 'ar' && title === 'allCountries'
    const sorted = inOrder ? [...data].sort((one, other) => compare(nameOf(one), nameOf(other))) : data
    return {
      title,
      data: searchItems(sorted, text, (country) => [
        country.name,
        nameOf(country),
        country.code,
        ...searchedNamesOf(country.code),
      ]),
    }
  })
}

/** The text of an entry that is shown and searched. */
const textOf = (entry: Entry, key = ''): string => (typeof entry === 'string' ? entry : String(entry[key] ?? ''))

export const searchEntries = (list: Entry[], text: string, key?: string) =>
  searchItems(list, text, (entry) => [textOf(entry, key)])
