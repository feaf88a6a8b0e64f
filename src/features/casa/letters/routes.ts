import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Receipt } from '../shared/state'
import type { Letter } from './state'

export const letterRoutes = journey('signedIn', () => import('./LetterRequestStack'), {
  [names.ROUTE_CASA_OPEN_LETTER_REQUEST]: names.ROUTE_CASA_LETTER_REQUEST_INTRO,
  [names.ROUTE_CASA_LETTER_REQUEST_INTRO]: screen({ entry: true, needs: ActionKeys.SERVICE_REQUEST_CREATE }),
  [names.ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT]: screen(),
  [names.ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP]: screen(),
  [names.ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION]: screen(),
  [names.ROUTE_CASA_LETTER_REQUEST_SUCCESS]: screen<{
    bookingDetails: Receipt & { letter: Letter; deliveryDate: string }
  }>(),
})
