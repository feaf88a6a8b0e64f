import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { letterRoutes } from './routes'
import LetterRequestInConclusion from './screens/LetterRequestInConclusion'
import LetterRequestSelectAccount from './screens/LetterRequestSelectAccount'
import LetterRequestSuccess from './screens/LetterRequestSuccess'
import LetterType from './screens/LetterType'
import RelationShipType from './screens/RelationShipType'

export default stack(letterRoutes, {
  [names.ROUTE_CASA_LETTER_REQUEST_INTRO]: LetterType,
  [names.ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT]: LetterRequestSelectAccount,
  [names.ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP]: RelationShipType,
  [names.ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION]: LetterRequestInConclusion,
  [names.ROUTE_CASA_LETTER_REQUEST_SUCCESS]: LetterRequestSuccess,
})
