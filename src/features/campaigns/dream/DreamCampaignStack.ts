import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { dreamCampaignRoutes } from './routes'
import DreamCampaignCheckUserStatusScreen from './screens/DreamCampaignCheckUserStatusScreen'
import DreamCampaignEnrolmentLandingScreen from './screens/DreamCampaignEnrolmentLandingScreen'
import DreamCampaignEnrolmentSuccessScreen from './screens/DreamCampaignEnrolmentSuccessScreen'
import DreamSelectionScreen from './screens/DreamSelectionScreen'
import FundYourAccountScreen from './screens/FundYourAccountScreen'
import ViewEntriesScreen from './screens/ViewEntriesScreen'
import WeeklyDrawDetailsScreen from './screens/WeeklyDrawDetailsScreen'

export default stack(dreamCampaignRoutes, {
  [names.ROUTE_DREAM_CAMPAIGN_CHECK_USER_STATUS]: DreamCampaignCheckUserStatusScreen,
  [names.ROUTE_DREAM_CAMPAIGN_ENROLMENT_LANDING]: DreamCampaignEnrolmentLandingScreen,
  [names.ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION]: DreamSelectionScreen,
  [names.ROUTE_DREAM_CAMPAIGN_ENROLMENT_SUCCESS]: DreamCampaignEnrolmentSuccessScreen,
  [names.ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES]: ViewEntriesScreen,
  [names.ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT]: FundYourAccountScreen,
  [names.ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS]: WeeklyDrawDetailsScreen,
})
