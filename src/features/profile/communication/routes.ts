import { ROUTE_COMMUNICATION_PREFERENCES } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const communicationRoutes = journey('signedIn', () => import('./CommunicationStack'), {
  [ROUTE_COMMUNICATION_PREFERENCES]: screen({ entry: true }),
})
