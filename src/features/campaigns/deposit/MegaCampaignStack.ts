import { ROUTE_CASA_CAMPAIGNS_MEGA } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { MegaCampaignScreen } from './MegaCampaignScreen'
import { megaCampaignRoutes } from './routes'

export default stack(megaCampaignRoutes, { [ROUTE_CASA_CAMPAIGNS_MEGA]: MegaCampaignScreen })
