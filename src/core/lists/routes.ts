import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CountryListParams } from './CountryListScreen'
import type { SearchListParams } from './SearchListScreen'

/** Long lists to choose from, which every journey can open. */
export const listRoutes = journey('always', () => import('./ListsStack'), {
  [names.ROUTE_SEARCH_LIST]: screen<SearchListParams>({ shared: true }),
  [names.ROUTE_COUNTRY_LIST]: screen<CountryListParams>({ shared: true }),
})
