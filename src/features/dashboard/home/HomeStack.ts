import { stack } from '@/core/navigation/screens'
import { homeRoutes } from './routes'
import ClassicHomeScreen from './screens/ClassicHomeScreen'
import { BottomNavs } from '../tabs/bottomNavs'

export default stack(homeRoutes, {
  [BottomNavs.Main]: ClassicHomeScreen,
})
