import { ROUTE_PROFILE, ROUTE_UPDATE_ADDRESS } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { profileDetailsRoutes } from './routes'
import ProfileDetailsScreen from './screens/ProfileDetailsScreen'
import UpdateAddressScreen from './screens/UpdateAddressScreen'

export default stack(profileDetailsRoutes, {
  [ROUTE_PROFILE]: ProfileDetailsScreen,
  [ROUTE_UPDATE_ADDRESS]: UpdateAddressScreen,
})
