import {
  ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION,
  ROUTE_CASA_LETTER_REQUEST_INTRO,
  ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP,
  ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT,
  ROUTE_CASA_LETTER_REQUEST_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { LetterRequestSelectAccount, LetterType, RelationShipType } from './choiceScreens'
import { LetterRequestInConclusion, LetterRequestSuccess } from './orderScreens'
import { letterRoutes } from './routes'

export default stack(letterRoutes, {
  [ROUTE_CASA_LETTER_REQUEST_INTRO]: LetterType,
  [ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT]: LetterRequestSelectAccount,
  [ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP]: RelationShipType,
  [ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION]: LetterRequestInConclusion,
  [ROUTE_CASA_LETTER_REQUEST_SUCCESS]: LetterRequestSuccess,
})
