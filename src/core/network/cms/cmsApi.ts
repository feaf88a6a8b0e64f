import axios from 'axios'
import { buildConfig } from '@/core/config/buildConfig'
import { withoutNulls } from '../withoutNulls'

type Body = { errors?: unknown; data?: { search?: { results?: { items?: unknown[] } }; item?: unknown } | null }

async function send(request: { method: 'GET' | 'POST'; params?: object; data?: unknown }) {
  const { data: body } = await axios.request<Body | undefined>({
    ...request,
    url: buildConfig.CMS_API,
    timeout: 10_000,
  })
  if (body?.errors) throw new Error('Failed')
  return withoutNulls(body?.data)
}

type ContentData = Awaited<ReturnType<typeof send>>
const itemsOf = <Item>(data: ContentData) => (data?.search?.results?.items ?? []) as Item[]

/** Fetches editorial content for workflows, with GraphQL queries. Screens use `useCmsQuery`. */
export const CMSApi = {
  search: async <Item = unknown>(body: unknown) => itemsOf<Item>(await send({ method: 'POST', data: body })),
  get: async <Item = unknown>(query: string) => itemsOf<Item>(await send({ method: 'GET', params: { query } })),
  getById: async <Item = unknown>(query: string) =>
    ((await send({ method: 'GET', params: { query } }))?.item ?? null) as Item | null,
}
