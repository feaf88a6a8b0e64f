import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { declarationRoutes } from './routes'
import ChooseDeclarationScreen from './screens/ChooseDeclarationScreen'
import CrsFormScreen from './screens/CrsFormScreen'
import CrsScreen from './screens/CrsScreen'

export default stack(declarationRoutes, {
  [names.ROUTE_CHOOSE_DECLARATION]: ChooseDeclarationScreen,
  [names.ROUTE_CRS]: CrsScreen,
  [names.ROUTE_CRS_FORM]: CrsFormScreen,
})
