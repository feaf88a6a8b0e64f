import {
  ROUTE_BRANCH_LIST_OVERVIEW,
  ROUTE_REQUEST_SERVICE_ERROR_SCREEN,
  ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN,
  ROUTE_REQUEST_SERVICE_TNC,
  ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS,
  ROUTE_SERVICE_DETAILS_SCREEN,
  ROUTE_SERVICE_REQUEST_SCREEN,
} from '@/core/navigation/routeNames'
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
  [ROUTE_SERVICE_REQUEST_SCREEN]: ServiceRequestScreen,
  [ROUTE_REQUEST_SERVICE_TNC]: RequestServiceTncScreen,
  [ROUTE_SERVICE_DETAILS_SCREEN]: ServiceDetailsScreen,
  [ROUTE_REQUEST_SERVICE_ERROR_SCREEN]: ServiceRequestErrorScreen,
  [ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS]: RequestServiceAddresseeScreen,
  [ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN]: RequestServiceSuccessScreen,
  [ROUTE_BRANCH_LIST_OVERVIEW]: BranchListOverviewScreen,
})
