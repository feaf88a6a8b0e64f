import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { serviceErrorOf } from './services'
import type { ServiceCard, ServiceEvaluation, ServiceOption } from './state'

type Evaluated = { service: ServiceOption; evaluation: ServiceEvaluation; card?: ServiceCard }

export const serviceRequestRoutes = journey('signedIn', () => import('./ServiceRequestsStack'), {
  [names.ROUTE_SERVICE_REQUEST_SCREEN]: screen<{ subServices?: ServiceOption[] }>({
    entry: true,
    needs: ActionKeys.SERVICE_REQUEST_CREATE,
  }),
  [names.ROUTE_REQUEST_SERVICE_TNC]: screen<Evaluated>(),
  [names.ROUTE_SERVICE_DETAILS_SCREEN]: screen<Evaluated>(),
  [names.ROUTE_REQUEST_SERVICE_ERROR_SCREEN]: screen<{ config: NonNullable<ReturnType<typeof serviceErrorOf>> }>(),
  [names.ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS]: screen<{ service: ServiceOption }>(),
  [names.ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN]: screen<{ referenceNo: string }>(),
  [names.ROUTE_BRANCH_LIST_OVERVIEW]: screen(),
})
