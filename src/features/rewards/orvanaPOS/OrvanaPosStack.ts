import {
  ROUTE_ORVANA_POS_STOREDASHBOARD,
  ROUTE_ORVANA_POS_STOREDETAIL,
  ROUTE_ORVANA_POS_STORELIST,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { orvanaPosRoutes } from './routes'
import { StoreDetail, StoreList, StoreListDashboard } from './screens/storeScreens'

export default stack(orvanaPosRoutes, {
  [ROUTE_ORVANA_POS_STOREDASHBOARD]: withGraphQLClient(StoreListDashboard),
  [ROUTE_ORVANA_POS_STORELIST]: withGraphQLClient(StoreList),
  [ROUTE_ORVANA_POS_STOREDETAIL]: StoreDetail,
})
