import { ROUTE_COUNTRY_LIST, ROUTE_SEARCH_LIST } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { listRoutes } from './routes'
import CountryListScreen from './CountryListScreen'
import SearchListScreen from './SearchListScreen'

export default stack(listRoutes, {
  [ROUTE_SEARCH_LIST]: SearchListScreen,
  [ROUTE_COUNTRY_LIST]: CountryListScreen,
})
