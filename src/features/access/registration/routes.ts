import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardAuthType } from '../shared/types'

/** Identifies a customer by a card or an account, who then creates or resets credentials. */
export const registrationRoutes = journey('beforeSignIn', () => import('./RegistrationStack'), {
  [names.ROUTE_CARD_AUTH]: screen<{ type?: CardAuthType; country?: string }>({ entry: true, needs: null }),
  [names.ROUTE_SIGNUP_ENTER_CARD_DETAILS]: screen(),
  [names.ROUTE_CARD_AUTH_TMP_DBC]: screen<{ identifier?: string }>(),
  [names.ROUTE_SIGNUP_USERNAME]: screen<{ type?: CardAuthType }>(),
  [names.ROUTE_SET_PASSWORD]: screen<{ type?: CardAuthType }>(),
  [names.ROUTE_RETRIEVE_UN_CARD_CONFIRMATION]: screen<{ type?: CardAuthType }>(),
})
