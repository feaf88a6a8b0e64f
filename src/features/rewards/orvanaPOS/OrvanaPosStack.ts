import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { orvanaPosRoutes } from './routes'
import StoreDetail from './screens/StoreDetail'
import StoreList from './screens/StoreList'
import StoreListDashboard from './screens/StoreListDashboard'

export default stack(orvanaPosRoutes, {
  [names.ROUTE_ORVANA_POS_STOREDASHBOARD]: withGraphQLClient(StoreListDashboard),
  [names.ROUTE_ORVANA_POS_STORELIST]: withGraphQLClient(StoreList),
  [names.ROUTE_ORVANA_POS_STOREDETAIL]: StoreDetail,
})
