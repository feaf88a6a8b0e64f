import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Case, ComplaintRequestData } from './state'

type Step = { requestData: ComplaintRequestData }

export const complaintRoutes = journey('signedIn', () => import('./ComplaintsStack'), {
  [names.ROUTE_SELECT_HELP_OPTION]: screen({ entry: true, needs: ActionKeys.COMPLAINTS_CREATE }),
  [names.ROUTE_COMPLAINT_ACCOUNT_CARD]: screen<Step>(),
  [names.ROUTE_COMPLAINT_ATM_SELECTOR]: screen<Step>(),
  [names.ROUTE_COMPLANT_DETAILS]: screen<Step & { about?: { name?: string; identifier?: string } }>(),
  [names.ROUTE_TRACK_EXISTING_COMPLAINT]: screen({ entry: true, needs: ActionKeys.COMPLAINTS_VIEW, hub: true }),
  [names.ROUTE_DETAILS]: screen<{ complaint: Case }>(),
  [names.ROUTE_ESCALATION_DETAILS]: screen<{ complaint: Case }>(),
  [names.ROUTE_ESCALATION_SUCCESS]: screen(),
  [names.ROUTE_GUILDLINE_VIEW]: screen(),
})
