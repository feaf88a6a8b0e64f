import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Changing the password or user name while signed in. */
export const credentialRoutes = journey('signedIn', () => import('./CredentialsStack'), {
  [names.ROUTE_UPDATE_PASSWORD]: screen({ entry: true, needs: null }),
  [names.ROUTE_USERNAME_RESET]: screen({ entry: true, needs: null }),
})
