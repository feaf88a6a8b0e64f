import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { listRoutes } from './routes'
import CountryListScreen from './CountryListScreen'
import SearchListScreen from './SearchListScreen'

export default stack(listRoutes, {
  [names.ROUTE_SEARCH_LIST]: SearchListScreen,
  [names.ROUTE_COUNTRY_LIST]: CountryListScreen,
})
