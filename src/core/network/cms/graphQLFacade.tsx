import {
  ApolloClient,
  ApolloProvider,
  type DocumentNode,
  HttpLink,
  InMemoryCache,
  type LazyQueryHookOptions,
  type QueryHookOptions,
  useLazyQuery,
  useQuery,
} from '@apollo/client'
import type { ComponentType } from 'react'
import { buildConfig } from '@/core/config/buildConfig'
import { withoutNulls } from '../withoutNulls'

export { gql } from '@apollo/client'

/** What a content query asks for: a list of items, or one of them. */
export enum GqlQuery {
  Search = 'search',
  GetById = 'getById',
}

const createGraphQLClient = () =>
  new ApolloClient({ link: new HttpLink({ uri: buildConfig.CMS_API }), cache: new InMemoryCache() })

let shared: ReturnType<typeof createGraphQLClient> | undefined

/** Lets a screen and all below it ask for content. Such screens share one client and what it remembers. */
export function withGraphQLClient<Props extends object>(Screen: ComponentType<Props>) {
  return function ScreenWithContent(props: Props) {
    shared ??= createGraphQLClient()
    return (
      <ApolloProvider client={shared}>
        <Screen {...props} />
      </ApolloProvider>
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

/** Asks for content at once. */
export function useCmsQuery<Content>(
  query: DocumentNode,
  options?: QueryHookOptions<Answer>,
  kind: GqlQuery = GqlQuery.Search,
) {
  const state = useQuery<Answer>(query, options)
  return { ...state, data: shape<Content>(state.data, kind) }
}

/** Asks for content when `loadQuery` is called. */
export function useCmsLazyQuery<Content>(
  query: DocumentNode,
  options?: LazyQueryHookOptions<Answer>,
  kind: GqlQuery = GqlQuery.Search,
) {
  const [loadQuery, { data, loading, error, called }] = useLazyQuery<Answer>(query, options)
  return { loadQuery, data: shape<Content>(data, kind), loading, error, called }
}
