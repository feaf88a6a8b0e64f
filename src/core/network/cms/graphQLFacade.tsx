import type { ComponentType } from 'react'
import {
  Client,
  cacheExchange,
  createRequest,
  type DocumentInput,
  fetchExchange,
  mapExchange,
  Provider,
  useQuery,
} from 'urql'
import { buildConfig } from '@/core/config/buildConfig'
import { withTimeout } from '@/core/utils/withTimeout'
import { withoutNulls } from '../withoutNulls'

export { gql, type TypedDocumentNode } from 'urql'

/** The result of a content query: a list of items, or a single one. */
export const GqlQuery = {
  Search: 'search',
  GetById: 'getById',
} as const
export type GqlQuery = (typeof GqlQuery)[keyof typeof GqlQuery]

/** Phones have no time limit of their own. */
const TIMEOUT = 15_000
const fetchInTime: typeof fetch = (...request) => withTimeout(TIMEOUT, fetch(...request))

/** The cache stores every response with data, so a failed one must have none. */
const failures = mapExchange({ onResult: (result) => (result.error ? { ...result, data: undefined } : result) })

const createGraphQLClient = () =>
  new Client({
    url: buildConfig.CMS_API,
    fetch: fetchInTime,
    exchanges: [cacheExchange, failures, fetchExchange],
    preferGetMethod: false,
  })

let shared: Client | undefined

/** Provides a screen and its children with the GraphQL client. All such screens share one client and its cache. */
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

type ContentData = { search?: { results?: { items?: unknown } }; item?: unknown }

/** Returns a copy, so that a screen that changes its data doesn't change the client's cache. */
function shape<Content>(data: ContentData | undefined, kind: GqlQuery) {
  if (!data) return undefined
  const copy = withoutNulls(data)
  return (kind === GqlQuery.Search ? copy.search?.results?.items : copy.item) as Content | undefined
}

type Options = {
  variables?: Record<string, unknown>
  skip?: boolean
  /** Sends a request even if the response is cached. */
  fresh?: boolean
}

/** Fetches content on mount and whenever the variables change. */
export function useCmsQuery<Content>(
  query: DocumentInput<ContentData>,
  { variables = {}, skip, fresh }: Options = {},
  kind: GqlQuery = GqlQuery.Search,
) {
  const [{ data, error, fetching, stale, operation }, refetch] = useQuery<ContentData>({
    query,
    variables,
    pause: skip,
    requestPolicy: fresh ? 'network-only' : 'cache-first',
  })
  // If two components have the same query, a retry first returns the failed result again, marked as stale.
  const isFetching = fetching || (stale && Boolean(error))
  // While it fetches, the client still returns the previous response.
  const isCurrent = !skip && !isFetching && operation?.key === createRequest(query, variables).key
  return {
    data: shape<Content>(isCurrent ? data : undefined, kind),
    error: isCurrent ? error : undefined,
    loading: isFetching,
    retry: () => refetch({ requestPolicy: 'network-only' }),
  }
}
