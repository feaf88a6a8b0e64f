import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { StatementKind, Subscription } from './state'

export const estatementRouteMap = journey('signedIn', () => import('./EStatementsStack'), {
  [names.ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN]: screen({
    entry: true,
    needs: ActionKeys.SERVICES_ESTATEMENTS_VIEW,
    hub: true,
  }),
  [names.ROUTE_ESTATEMENT_SUBSCRIPTION_DETAILS_FORM]: screen<{ formValues: Subscription }>(),
  [names.ROUTE_ESTATEMENT_LIST]: screen<{ type: StatementKind }>(),
})
