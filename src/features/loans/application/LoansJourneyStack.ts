import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loansJourneyRoutes } from './routes'
import LoanJourneyGate from './screens/LoanJourneyGate'

export default stack(loansJourneyRoutes, { [names.ROUTE_LOANS_WELCOME]: LoanJourneyGate })
