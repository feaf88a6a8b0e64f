import { ROUTE_COMMUNICATION_PREFERENCES } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { communicationRoutes } from './routes'
import CommunicationPreferencesScreen from './screens/CommunicationPreferencesScreen'

export default stack(communicationRoutes, { [ROUTE_COMMUNICATION_PREFERENCES]: CommunicationPreferencesScreen })
