import { stack } from '@/core/navigation/screens'
import { moreRoutes } from './routes'
import MoreScreen from './screens/MoreScreen'
import { BottomNavs } from '@/core/navigation/bottomNavs'

export default stack(moreRoutes, {
  [BottomNavs.More]: MoreScreen,
})
