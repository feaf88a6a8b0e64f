import './texts'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { stack } from '@/core/navigation/screens'
import { moreRoutes } from './routes'
import MoreScreen from './screens/MoreScreen'

export default stack(moreRoutes, {
  [BottomNavs.More]: MoreScreen,
})
