import { CMSApi } from '@/core/network/cms/cmsApi'

const root = '{1D690C96-BD58-41F2-BBBD-EED3EFD05BB0}'

type Item = { item?: { version?: string | number | null; content?: { value?: string | null } | null } }

/** The terms of a title, which a journey knows its own by, as the bank's editors last wrote them. */
export async function getTncData(title: string, language: string): Promise<{ content: string; version: string }> {
  const [first] = await CMSApi.get<Item>(`{
    search(
      rootItem: "${root}"
      fieldsEqual: [{ name: "title", value: ${JSON.stringify(title)} }]
      language: ${JSON.stringify(language)}
    ) {
      results {
        items {
          item {
            id name version
            title: field(name: "title") { value }
            content: field(name: "content") { value }
          }
        }
      }
    }
  }`)
  const content = first?.item?.content?.value
  if (!content) throw new Error('The terms were not found.')
  return { content, version: String(first.item?.version ?? '') }
}
