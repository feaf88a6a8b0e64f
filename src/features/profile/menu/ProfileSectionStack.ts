import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { profileSectionRoutes } from './routes'
import ComplaintWebViewScreen from './screens/ComplaintWebViewScreen'
import ProfileSectionScreen from './screens/ProfileSectionScreen'

export default stack(profileSectionRoutes, {
  [names.ROUTE_PROFILE_SECTION]: ProfileSectionScreen,
  [names.ROUTE_PROFILE_COMPLAIN]: ComplaintWebViewScreen,
})
