import { ROUTE_HELP_SCREEN } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { helpRoutes } from './routes'
import HelpScreen from './screens/HelpScreen'

export default stack(helpRoutes, { [ROUTE_HELP_SCREEN]: HelpScreen })
