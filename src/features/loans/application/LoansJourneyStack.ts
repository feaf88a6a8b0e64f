import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loansJourneyRoutes } from './routes'
import LoansWelcome from './screens/LoansWelcome'

export default stack(loansJourneyRoutes, { [names.ROUTE_LOANS_WELCOME]: LoansWelcome })
