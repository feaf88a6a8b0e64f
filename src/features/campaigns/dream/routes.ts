import {
  ROUTE_DREAM_CAMPAIGN_CHECK_USER_STATUS,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS,
  ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT,
  ROUTE_DREAM_CAMPAIGN_STACK,
  ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES,
  ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Entries } from './state'

type Enrolled = { selectedDreamSubTitle?: string; grandDrawDate?: string; imageUrl?: string; dream?: string }

export const dreamCampaignRoutes = journey('signedIn', () => import('./DreamCampaignStack'), {
  [ROUTE_DREAM_CAMPAIGN_CHECK_USER_STATUS]: screen({ entry: true }),
  [ROUTE_DREAM_CAMPAIGN_STACK]: ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING,
  [ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING]: screen<{ dreamType?: string }>({ entry: true }),
  [ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION]: screen(),
  [ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS]: screen<Enrolled>(),
  [ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES]: screen<{ dreamType?: string }>({ hub: true }),
  [ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT]: screen(),
  [ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS]: screen<{ entries?: Entries }>(),
})
