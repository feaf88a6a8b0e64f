import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { securitiesRoutes } from '../routes'
import SecuritiesList from './screens/SecuritiesList'
import SecurityDetail from './screens/SecurityDetail'

export default stack(securitiesRoutes, {
  [names.ROUTE_SECURITIES_LIST]: SecuritiesList,
  [names.ROUTE_SECURITIES_DETAIL]: SecurityDetail,
})
