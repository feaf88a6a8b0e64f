import {
  ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION,
  ROUTE_CASA_LETTER_REQUEST_INTRO,
  ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP,
  ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT,
  ROUTE_CASA_LETTER_REQUEST_SUCCESS,
  ROUTE_CASA_OPEN_LETTER_REQUEST,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Receipt } from '../shared/state'

export const letterRoutes = journey('signedIn', () => import('./LetterRequestStack'), {
  [ROUTE_CASA_OPEN_LETTER_REQUEST]: ROUTE_CASA_LETTER_REQUEST_INTRO,
  [ROUTE_CASA_LETTER_REQUEST_INTRO]: screen({ entry: true }),
  [ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT]: screen(),
  [ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP]: screen(),
  [ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION]: screen(),
  [ROUTE_CASA_LETTER_REQUEST_SUCCESS]: screen<{ bookingDetails?: Receipt & { deliveryDate?: string } }>(),
})
