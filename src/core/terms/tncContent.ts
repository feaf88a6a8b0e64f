import { CMSApi } from '@/core/network/cms/cmsApi'

const root = '{1D690C96-BD58-41F2-BBBD-EED3EFD05BB0}'

type Item = { version?: string | number | null; content?: { value?: string | null } | null }

const names = 'id name version'
const everything = `${names} title: field(name: "title") { value } content: field(name: "content") { value }`

async function search(title: string, language: string, selection: string) {
  const found = await CMSApi.get<{ item?: Item }>(`{
    search(
      rootItem: "${root}"
      fieldsEqual: [{ name: "title", value: ${JSON.stringify(title)} }]
      language: ${JSON.stringify(language)}
    ) {
      results { items { item { ${selection} } } }
    }
  }`)
  return found.map(({ item }) => item)
}

const onlyItem = (items: (Item | undefined)[]) => (items.length === 1 ? items[0] : undefined)

function notFound(): never {
  throw new Error('The terms were not found.')
}

/** The current terms with this title. Each journey uses a title of its own. */
export async function getTncData(title: string, language: string): Promise<{ content: string; version: string }> {
  const [first] = await search(title, language, everything)
  return { content: first?.content?.value || notFound(), version: String(first?.version ?? '') }
}

/** Only their text. Rejects if several terms have the title. */
export const getTncContent = async (title: string, language: string) =>
  onlyItem(await search(title, language, everything))?.content?.value || notFound()

/** Only their version. Rejects if several terms have the title. */
export const getTncVersion = async (title: string, language: string) =>
  String(onlyItem(await search(title, language, names))?.version || notFound())
