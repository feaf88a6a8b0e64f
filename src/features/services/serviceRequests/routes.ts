import {
  ROUTE_BRANCH_LIST_OVERVIEW,
  ROUTE_REQUEST_SERVICE_ERROR_SCREEN,
  ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN,
  ROUTE_REQUEST_SERVICE_TNC,
  ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS,
  ROUTE_SERVICE_DETAILS_SCREEN,
  ROUTE_SERVICE_REQUEST_SCREEN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { serviceErrorOf } from './services'
import type { ServiceCard, ServiceEvaluation, ServiceOption } from './state'

type Evaluated = { service: ServiceOption; evaluation: ServiceEvaluation; card?: ServiceCard }

export const serviceRequestRoutes = journey('signedIn', () => import('./ServiceRequestsStack'), {
  [ROUTE_SERVICE_REQUEST_SCREEN]: screen<{ subServices?: ServiceOption[] }>({ entry: true }),
  [ROUTE_REQUEST_SERVICE_TNC]: screen<Evaluated>(),
  [ROUTE_SERVICE_DETAILS_SCREEN]: screen<Evaluated>(),
  [ROUTE_REQUEST_SERVICE_ERROR_SCREEN]: screen<{ config: NonNullable<ReturnType<typeof serviceErrorOf>> }>(),
  [ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS]: screen<{ service: ServiceOption }>(),
  [ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN]: screen<{ referenceNo: string }>(),
  [ROUTE_BRANCH_LIST_OVERVIEW]: screen(),
})
