import { ROUTE_SECURITIES_DETAIL, ROUTE_SECURITIES_LIST } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { securitiesRoutes } from '../routes'
import SecuritiesList from './SecuritiesList'
import SecurityDetail from './SecurityDetail'

export default stack(securitiesRoutes, {
  [ROUTE_SECURITIES_LIST]: SecuritiesList,
  [ROUTE_SECURITIES_DETAIL]: SecurityDetail,
})
