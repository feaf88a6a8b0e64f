import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { communicationRoutes } from './routes'
import CommunicationPreferencesScreen from './screens/CommunicationPreferencesScreen'

export default stack(communicationRoutes, { [names.ROUTE_COMMUNICATION_PREFERENCES]: CommunicationPreferencesScreen })
