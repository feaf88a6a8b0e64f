import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { megaCampaignRoutes } from './routes'
import MegaCampaignScreen from './screens/MegaCampaignScreen'

export default stack(megaCampaignRoutes, { [names.ROUTE_CASA_CAMPAIGNS_MEGA]: MegaCampaignScreen })
