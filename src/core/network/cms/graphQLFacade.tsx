import type { ComponentType } from 'react'
import { Client, cacheExchange, createRequest, type DocumentInput, fetchExchange, Provider, useQuery } from 'urql'
import { buildConfig } from '@/core/config/buildConfig'
import { withoutNulls } from '../withoutNulls'

export { gql, type TypedDocumentNode } from 'urql'

/** What a content query asks for: a list of items, or one of them. */
export const GqlQuery = {
  Search: 'search',
  GetById: 'getById',
} as const
export type GqlQuery = (typeof GqlQuery)[keyof typeof GqlQuery]

const createGraphQLClient = () =>
  new Client({ url: buildConfig.CMS_API, exchanges: [cacheExchange, fetchExchange], preferGetMethod: false })

let shared: Client | undefined

/** Lets a screen and all below it ask for content. Such screens share one client and what it remembers. */
export function withGraphQLClient<Props extends object>(Screen: ComponentType<Props>) {
  return function ScreenWithContent(props: Props) {
    shared ??= createGraphQLClient()
    return (
      <Provider value={shared}>
        <Screen {...props} />
      </Provider>
    )
  }
}

type Answer = { search?: { results?: { items?: unknown } }; item?: unknown }

/** A copy, for what the client remembers must not change with what a screen does to its data. */
function shape<Content>(data: Answer | undefined, kind: GqlQuery) {
  if (!data) return undefined
  const copy = withoutNulls(data)
  return (kind === GqlQuery.Search ? copy.search?.results?.items : copy.item) as Content | undefined
}

type Options = {
  variables?: Record<string, unknown>
  skip?: boolean
  /** Asks anew, whatever the client remembers. */
  fresh?: boolean
}

/** Asks for content at once, and again when the variables change. */
export function useCmsQuery<Content>(
  query: DocumentInput<Answer>,
  { variables = {}, skip, fresh }: Options = {},
  kind: GqlQuery = GqlQuery.Search,
) {
  const [{ data, error, fetching, operation }, ask] = useQuery<Answer>({
    query,
    variables,
    pause: skip,
    requestPolicy: fresh ? 'network-only' : 'cache-first',
  })
  // The client holds on to the last answer while it fetches another.
  const isAnswered = !skip && !fetching && operation?.key === createRequest(query, variables).key
  return {
    data: shape<Content>(isAnswered && !error ? data : undefined, kind),
    error: isAnswered ? error : undefined,
    loading: fetching,
    retry: () => ask({ requestPolicy: 'network-only' }),
  }
}
