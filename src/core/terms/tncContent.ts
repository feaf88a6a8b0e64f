import { CMSApi } from '@/core/network/cms/cmsApi'

const root = '{1D690C96-BD58-41F2-BBBD-EED3EFD05BB0}'
const text = 'title: field(name: "title") { value } content: field(name: "content") { value }'

type Item = { item?: { version?: string | number | null; content?: { value?: string | null } | null } }

/** The terms of a title; a journey knows its own by name. */
const find = (title: string, language: string, fields = text) =>
  CMSApi.get<Item>(`{
    search(
      rootItem: "${root}"
      fieldsEqual: [{ name: "title", value: ${JSON.stringify(title)} }]
      language: ${JSON.stringify(language)}
    ) {
      results { items { item { id name version ${fields} } } }
    }
  }`)

const failed = () => new Error('The terms were not found.')

export async function getTncContent(title: string, language: string): Promise<string> {
  const items = await find(title, language)
  const value = items[0]?.item?.content?.value
  if (items.length !== 1 || !value) throw failed()
  return value
}

export async function getTncData(title: string, language: string): Promise<{ content: string; version: string }> {
  const [first] = await find(title, language)
  const content = first?.item?.content?.value
  if (!content) throw failed()
  return { content, version: String(first.item?.version ?? '') }
}

export async function getTncVersion(title: string, language: string): Promise<string> {
  const items = await find(title, language, '')
  const version = items[0]?.item?.version
  if (items.length !== 1 || !version) throw failed()
  return String(version)
}
