import type { CountrySection } from './countries'
import type { Entry } from './searchList'

/** Every section with those of its countries whose name holds the text. */
export function searchCountries(sections: CountrySection[], text: string): CountrySection[] {
  const wanted = text.trim().toLowerCase()
  if (!wanted) return sections
  return sections.map(({ title, data }) => ({
    title,
    data: data.filter(({ name }) => name?.toLowerCase().includes(wanted)),
  }))
}

/** The text of an entry that is shown and searched. */
const textOf = (entry: Entry, key = ''): string => (typeof entry === 'string' ? entry : String(entry[key] ?? ''))

export const searchEntries = (list: Entry[], text: string, key?: string) => {
  const wanted = text.trim().toLowerCase()
  return wanted ? list.filter((entry) => textOf(entry, key).toLowerCase().includes(wanted)) : list
}
