import axios from 'axios'
import { buildConfig } from '@/core/config/buildConfig'
import { withoutNulls } from '../withoutNulls'

type Answer = { errors?: unknown; data?: { search?: { results?: { items?: unknown[] } }; item?: unknown } | null }

async function ask(request: { method: 'GET' | 'POST'; params?: object; data?: unknown }) {
  const { data: body } = await axios.request<Answer | undefined>({
    ...request,
    url: buildConfig.CMS_API,
    timeout: 10_000,
  })
  if (body?.errors) throw new Error('Failed')
  return withoutNulls(body?.data)
}

type Asked = Awaited<ReturnType<typeof ask>>
const itemsOf = <Item>(data: Asked) => (data?.search?.results?.items ?? []) as Item[]

/** Editorial content for workflows: each query is a GraphQL text. Screens ask with the hooks of the GraphQL client. */
export const CMSApi = {
  search: async <Item = unknown>(body: unknown) => itemsOf<Item>(await ask({ method: 'POST', data: body })),
  get: async <Item = unknown>(query: string) => itemsOf<Item>(await ask({ method: 'GET', params: { query } })),
  getById: async <Item = unknown>(query: string) =>
    ((await ask({ method: 'GET', params: { query } }))?.item ?? null) as Item | null,
}
