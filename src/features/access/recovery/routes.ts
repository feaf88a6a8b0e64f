import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** A customer who is signed in changes the password or the user name. */
export const credentialRoutes = journey('signedIn', () => import('./CredentialsStack'), {
  [names.ROUTE_UPDATE_PASSWORD]: screen({ entry: true, needs: null }),
  [names.ROUTE_USERNAME_RESET]: screen({ entry: true, needs: null }),
})
