import {
  ROUTE_ESTATEMENT_LIST,
  ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
  ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { StatementKind, Subscription } from './state'

export const estatementRouteMap = journey('signedIn', () => import('./EStatementsStack'), {
  [ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN]: screen({ entry: true, hub: true }),
  [ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM]: screen<{ formValues: Subscription }>(),
  [ROUTE_ESTATEMENT_LIST]: screen<{ type: StatementKind }>(),
})
