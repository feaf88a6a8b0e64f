import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { clientClassificationRoutes } from './routes'
import ClientClassificationConfirmationScreen from './screens/ClientClassificationConfirmationScreen'
import ClientClassificationDeclarationScreen from './screens/ClientClassificationDeclarationScreen'
import ClientClassificationErrorScreen from './screens/ClientClassificationErrorScreen'
import ClientClassificationSelectionScreen from './screens/ClientClassificationSelectionScreen'

export default stack(clientClassificationRoutes, {
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_SELECTION]: ClientClassificationSelectionScreen,
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_DECLARATION]: ClientClassificationDeclarationScreen,
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_CONFIRMATION]: ClientClassificationConfirmationScreen,
  [names.ROUTE_WEALTH_CLIENT_CLASSIFICATION_ERROR]: ClientClassificationErrorScreen,
})
