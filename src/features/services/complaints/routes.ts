import {
  ROUTE_COMPLAINT_ACCOUNT_CARD,
  ROUTE_COMPLAINT_ATM_SELECTOR,
  ROUTE_COMPLANT_DETAILS,
  ROUTE_DETAILS,
  ROUTE_ESCALATION_DETAILS,
  ROUTE_ESCALATION_SUCCESS,
  ROUTE_GUILDLINE_VIEW,
  ROUTE_SELECT_HELP_OPTION,
  ROUTE_TRACK_EXISTING_COMPLAINT,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Case, ComplaintRequestData } from './state'

type Step = { requestData: ComplaintRequestData }

export const complaintRoutes = journey('signedIn', () => import('./ComplaintsStack'), {
  [ROUTE_SELECT_HELP_OPTION]: screen({ entry: true }),
  [ROUTE_COMPLAINT_ACCOUNT_CARD]: screen<Step>(),
  [ROUTE_COMPLAINT_ATM_SELECTOR]: screen<Step>(),
  [ROUTE_COMPLANT_DETAILS]: screen<Step & { about?: { name?: string; identifier?: string } }>(),
  [ROUTE_TRACK_EXISTING_COMPLAINT]: screen({ entry: true, hub: true }),
  [ROUTE_DETAILS]: screen<{ complaint: Case }>(),
  [ROUTE_ESCALATION_DETAILS]: screen<{ complaint: Case }>(),
  [ROUTE_ESCALATION_SUCCESS]: screen(),
  [ROUTE_GUILDLINE_VIEW]: screen(),
})
