import {
  ROUTE_DREAM_CAMPAIGN_CHECK_USER_STATUS,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION,
  ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS,
  ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT,
  ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES,
  ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { dreamCampaignRoutes } from './routes'
import { DreamSelectionScreen } from './screens/DreamSelectionScreen'
import {
  DreamCampaignCheckUserStatusScreen,
  DreamCampaignEnrolmentLandingScreen,
  DreamCampaignEnrolmentSuccessScreen,
} from './screens/enrolment'
import { FundYourAccountScreen, ViewEntriesScreen, WeeklyDrawDetailsScreen } from './screens/entries'

export default stack(dreamCampaignRoutes, {
  [ROUTE_DREAM_CAMPAIGN_CHECK_USER_STATUS]: DreamCampaignCheckUserStatusScreen,
  [ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING]: DreamCampaignEnrolmentLandingScreen,
  [ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION]: DreamSelectionScreen,
  [ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS]: DreamCampaignEnrolmentSuccessScreen,
  [ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES]: ViewEntriesScreen,
  [ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT]: FundYourAccountScreen,
  [ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS]: WeeklyDrawDetailsScreen,
})
