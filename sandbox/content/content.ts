/**
 * The content that the bank's editors write: terms, offers, places, product pages. Items are stored in folders; a file
 * in `answers/` adds its own:
 *
 *   content.add('/offers', [{ id: '{…}', name: 'Coffee', fields: { offerTitle: { en: 'Free coffee', ar: 'قهوة مجانية' } } }])
 *
 * The app queries it with GraphQL (`query.ts` documents the supported queries).
 */
export type Language = 'en' | 'ar'
export type Text = string | { en: string; ar: string }

export type ContentItem = {
  id: string
  name: Text
  version?: string
  /** the id of the item's template, if the app distinguishes items by it */
  template?: string
  /** texts, and lists of further items */
  fields: Record<string, Text | ContentItem[]>
  children?: ContentItem[]
}

type Conditions = Record<string, string>
type Folder = ContentItem[] | ((conditions: Conditions) => ContentItem[])

const folders = new Map<string, Folder>()

export const textIn = (language: Language, text: Text) => (typeof text === 'string' ? text : text[language])

const fits = (item: ContentItem, [name, wanted]: [string, string]) => {
  const field = item.fields[name]
  // an item without the field matches any value
  return (
    field === undefined ||
    Array.isArray(field) ||
    [field].flatMap((text) => (typeof text === 'string' ? text : [text.en, text.ar])).includes(wanted)
  )
}

const everyItem = (items: ContentItem[]): ContentItem[] =>
  items.flatMap((item) => [
    item,
    ...everyItem(item.children ?? []),
    ...Object.values(item.fields).flatMap((field) => (Array.isArray(field) ? everyItem(field) : [])),
  ])

export const content = {
  /** Adds items to a folder. For items that depend on the query, pass a function instead of a list. */
  add(folder: string, items: Folder) {
    const present = folders.get(folder)
    folders.set(folder, Array.isArray(present) && Array.isArray(items) ? [...present, ...items] : items)
  },

  /** The matching items of a folder, or undefined if there is no such folder. */
  search(folder: string, conditions: Conditions): ContentItem[] | undefined {
    const items = folders.get(folder)
    if (typeof items === 'function') return items(conditions)
    return items?.filter((item) => Object.entries(conditions).every((condition) => fits(item, condition)))
  },

  get(id: string): ContentItem | undefined {
    const bare = (text: string) => text.replace(/[{}]/g, '').toLowerCase()
    const all = [...folders.values()].flatMap((items) => (Array.isArray(items) ? everyItem(items) : []))
    return all.find((item) => bare(item.id) === bare(id))
  },

  folders: () => [...folders.keys()],
}
