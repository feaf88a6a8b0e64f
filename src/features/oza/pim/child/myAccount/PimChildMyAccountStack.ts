import { ROUTE_PIMCHILD_MYACCOUNT_CHECK } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildMyAccountRoutes } from '../routes'
import PimChildMyAccountScreen from './PimChildMyAccountScreen'

export default stack(pimChildMyAccountRoutes, {
  [ROUTE_PIMCHILD_MYACCOUNT_CHECK]: PimChildMyAccountScreen,
})
