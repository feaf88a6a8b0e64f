import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { casaErrorRoutes } from './routes'
import CasaErrorScreen from './screens/CasaErrorScreen'

export default stack(casaErrorRoutes, { [names.ROUTE_CASA_ERROR_SCREEN]: CasaErrorScreen })
