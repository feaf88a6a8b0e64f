import { ROUTE_PROFILE_COMPLAIN, ROUTE_PROFILE_SECTION } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { profileSectionRoutes } from './routes'
import ComplaintWebViewScreen from './screens/ComplaintWebViewScreen'
import ProfileSectionScreen from './screens/ProfileSectionScreen'

export default stack(profileSectionRoutes, {
  [ROUTE_PROFILE_SECTION]: ProfileSectionScreen,
  [ROUTE_PROFILE_COMPLAIN]: ComplaintWebViewScreen,
})
