import { ROUTE_CHOOSE_DECLARATION, ROUTE_CRS, ROUTE_CRS_FORM } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { ChooseDeclarationScreen, CrsFormScreen, CrsScreen } from './declarationScreens'
import { declarationRoutes } from './routes'

export default stack(declarationRoutes, {
  [ROUTE_CHOOSE_DECLARATION]: ChooseDeclarationScreen,
  [ROUTE_CRS]: CrsScreen,
  [ROUTE_CRS_FORM]: CrsFormScreen,
})
