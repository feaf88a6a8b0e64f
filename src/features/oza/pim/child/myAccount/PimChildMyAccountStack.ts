import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildMyAccountRoutes } from '../routes'
import PimChildMyAccountScreen from './screens/PimChildMyAccountScreen'

export default stack(pimChildMyAccountRoutes, {
  [names.ROUTE_PIMCHILD_MYACCOUNT_CHECK]: PimChildMyAccountScreen,
})
