import { stack } from '@/core/navigation/screens'
import { homeRoutes } from './routes'
import ClassicHomeScreen from './screens/ClassicHomeScreen'
import { BottomNavs } from '@/core/navigation/bottomNavs'

export default stack(homeRoutes, {
  [BottomNavs.Main]: ClassicHomeScreen,
})
