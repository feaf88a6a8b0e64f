import {
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR,
  ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { ClientClassificationConfirmationScreen, ClientClassificationErrorScreen } from './results'
import { clientClassificationRoutes } from './routes'
import { ClientClassificationDeclarationScreen, ClientClassificationSelectionScreen } from './steps'

export default stack(clientClassificationRoutes, {
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION]: ClientClassificationSelectionScreen,
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION]: ClientClassificationDeclarationScreen,
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION]: ClientClassificationConfirmationScreen,
  [ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR]: ClientClassificationErrorScreen,
})
