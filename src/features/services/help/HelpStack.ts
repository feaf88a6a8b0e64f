import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { helpRoutes } from './routes'
import HelpScreen from './screens/HelpScreen'

export default stack(helpRoutes, { [names.ROUTE_HELP_SCREEN]: HelpScreen })
