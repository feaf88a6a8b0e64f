import { ROUTE_CASA_ERROR_SCREEN } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import CasaErrorScreen from './CasaErrorScreen'
import { casaErrorRoutes } from './routes'

export default stack(casaErrorRoutes, { [ROUTE_CASA_ERROR_SCREEN]: CasaErrorScreen })
