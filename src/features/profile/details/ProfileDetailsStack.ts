import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { profileDetailsRoutes } from './routes'
import ProfileDetailsScreen from './screens/ProfileDetailsScreen'
import UpdateAddressScreen from './screens/UpdateAddressScreen'

export default stack(profileDetailsRoutes, {
  [names.ROUTE_PROFILE]: ProfileDetailsScreen,
  [names.ROUTE_UPDATE_ADDRESS]: UpdateAddressScreen,
})
