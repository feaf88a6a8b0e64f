import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../help/texts'
import { serviceRequestRoutes } from './routes'
import BranchListOverviewScreen from './screens/BranchListOverviewScreen'
import RequestServiceAddresseeScreen from './screens/RequestServiceAddresseeScreen'
import RequestServiceSuccessScreen from './screens/RequestServiceSuccessScreen'
import RequestServiceTncScreen from './screens/RequestServiceTncScreen'
import ServiceDetailsScreen from './screens/ServiceDetailsScreen'
import ServiceRequestErrorScreen from './screens/ServiceRequestErrorScreen'
import ServiceRequestScreen from './screens/ServiceRequestScreen'

export default stack(serviceRequestRoutes, {
  [names.ROUTE_SERVICE_REQUEST_SCREEN]: ServiceRequestScreen,
  [names.ROUTE_REQUEST_SERVICE_TNC]: RequestServiceTncScreen,
  [names.ROUTE_SERVICE_DETAILS_SCREEN]: ServiceDetailsScreen,
  [names.ROUTE_REQUEST_SERVICE_ERROR_SCREEN]: ServiceRequestErrorScreen,
  [names.ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS]: RequestServiceAddresseeScreen,
  [names.ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN]: RequestServiceSuccessScreen,
  [names.ROUTE_BRANCH_LIST_OVERVIEW]: BranchListOverviewScreen,
})
