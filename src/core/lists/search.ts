import { currentLanguage } from '@/core/i18n/texts'
import { getCountryName } from '@/core/utils/countries'
import { titleCasedString } from '@/core/utils/texts'
import type { Country, CountrySection } from './countries'
import type { Entry } from './searchList'

/** The bank names countries in English; an Arabic reader gets them in Arabic. */
export const nameOf = ({ code, name }: Partial<Country>): string =>
  (currentLanguage() === 'ar' && getCountryName(code)) || titleCasedString(name)

/** Every section with those of its countries whose name holds the text. */
export function searchCountries(sections: CountrySection[], text: string): CountrySection[] {
  const wanted = text.trim().toLowerCase()
  const isWanted = (country: Country) =>
    [country.name, nameOf(country)].some((name) => name?.toLowerCase().includes(wanted))
  return sections.map(({ title, data }) => {
    const found = wanted ? data.filter(isWanted) : data
    // The whole list comes in the order of the English names.
    const inOrder = currentLanguage() === 'ar' && title === 'allCountries'
    return {
      title,
      data: inOrder ? [...found].sort((one, other) => nameOf(one).localeCompare(nameOf(other), 'ar')) : found,
    }
  })
}

/** The text of an entry that is shown and searched. */
const textOf = (entry: Entry, key = ''): string => (typeof entry === 'string' ? entry : String(entry[key] ?? ''))

export const searchEntries = (list: Entry[], text: string, key?: string) => {
  const wanted = text.trim().toLowerCase()
  return wanted ? list.filter((entry) => textOf(entry, key).toLowerCase().includes(wanted)) : list
}
