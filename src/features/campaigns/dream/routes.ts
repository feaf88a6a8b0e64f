import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Entries } from './state'

type Enrolled = { selectedDreamSubTitle?: string; grandDrawDate?: string; imageUrl?: string; dream?: string }

export const dreamCampaignRoutes = journey('signedIn', () => import('./DreamCampaignStack'), {
  [names.ROUTE_DREAM_CAMPAIGN_CHECK_USER_STATUS]: screen({ entry: true, needs: null }),
  [names.ROUTE_DREAM_CAMPAIGN_STACK]: names.ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING,
  [names.ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING]: screen<{ dreamType?: string }>({ entry: true, needs: null }),
  [names.ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION]: screen(),
  [names.ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS]: screen<Enrolled>(),
  [names.ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES]: screen<{ dreamType?: string }>({ hub: true }),
  [names.ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT]: screen(),
  [names.ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS]: screen<{ entries?: Entries }>(),
})
