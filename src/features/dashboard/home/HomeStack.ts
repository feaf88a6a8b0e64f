import './texts'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { stack } from '@/core/navigation/screens'
import { homeRoutes } from './routes'
import ClassicHomeScreen from './screens/ClassicHomeScreen'

export default stack(homeRoutes, {
  [BottomNavs.Main]: ClassicHomeScreen,
})
