import {
  ROUTE_CARD_AUTH,
  ROUTE_CARD_AUTH_TMP_DBC,
  ROUTE_RETRIEVE_UN_CARD_CONFIRMATION,
  ROUTE_SET_PASSWORD,
  ROUTE_SIGNUP_ENTER_CARD_DETAILS,
  ROUTE_SIGNUP_USERNAME,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardAuthType } from '../types'

/** Proves by a card or an account who somebody is, and gives them credentials: first ones, or new ones. */
export const registrationRoutes = journey('beforeSignIn', () => import('./RegistrationStack'), {
  [ROUTE_CARD_AUTH]: screen<{ type?: CardAuthType; country?: string }>({ entry: true }),
  [ROUTE_SIGNUP_ENTER_CARD_DETAILS]: screen(),
  [ROUTE_CARD_AUTH_TMP_DBC]: screen<{ identifier?: string }>(),
  [ROUTE_SIGNUP_USERNAME]: screen<{ type?: CardAuthType }>(),
  [ROUTE_SET_PASSWORD]: screen<{ type?: CardAuthType }>(),
  [ROUTE_RETRIEVE_UN_CARD_CONFIRMATION]: screen<{ type?: CardAuthType }>(),
})
