import { ROUTE_UPDATE_PASSWORD, ROUTE_USERNAME_RESET } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** A customer who is signed in changes the password or the user name. */
export const credentialRoutes = journey('signedIn', () => import('./CredentialsStack'), {
  [ROUTE_UPDATE_PASSWORD]: screen({ entry: true }),
  [ROUTE_USERNAME_RESET]: screen({ entry: true }),
})
