import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const communicationRoutes = journey('signedIn', () => import('./CommunicationStack'), {
  [names.ROUTE_COMMUNICATION_PREFERENCES]: screen({ entry: true, needs: null }),
})
