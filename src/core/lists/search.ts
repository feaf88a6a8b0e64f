import { currentLanguage } from '@/core/i18n/texts'
import { getCountryName } from '@/core/utils/countries'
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
const plain = (text = '') =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u064b-\u065f\u0640]/g, '')
    .replaceAll('ة', 'ه')
    .replaceAll('ى', 'ي')
    .replaceAll('’', "'")
    .toLowerCase()
    .trim()

export const isSameText = (one: string, other: string) => plain(one) === plain(other)

/** Returns the items with a text that contains the input, in any spelling. Those that start with it come first. */
export function searchItems<Item>(
  items: readonly Item[],
  typed: string,
  textsOf: (item: Item) => (string | undefined)[],
) {
  const wanted = plain(typed)
  const found = items.filter((item) => textsOf(item).some((text) => plain(text).includes(wanted)))
  const begins = (item: Item) => textsOf(item).some((text) => plain(text).startsWith(wanted))
  return [...found.filter(begins), ...found.filter((item) => !begins(item))]
}

/** Filters the countries of each section by name. */
export function searchCountries(sections: CountrySection[], text: string): CountrySection[] {
  const { compare } = new Intl.Collator(currentLanguage())
  return sections.map(({ title, data }) => {
    // The bank sorts the whole list by English names.
    const inOrder = currentLanguage() === 'ar' && title === 'allCountries'
    const sorted = inOrder ? [...data].sort((one, other) => compare(nameOf(one), nameOf(other))) : data
    return { title, data: searchItems(sorted, text, (country) => [country.name, nameOf(country)]) }
  })
}

/** The text of an entry that is shown and searched. */
const textOf = (entry: Entry, key = ''): string => (typeof entry === 'string' ? entry : String(entry[key] ?? ''))

export const searchEntries = (list: Entry[], text: string, key?: string) =>
  searchItems(list, text, (entry) => [textOf(entry, key)])
