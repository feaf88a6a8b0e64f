/*
 * Binds the three football screens to the routes of footballFeverRoutes, which loads this module
 * through a dynamic import. Both text modules are imported for their side effects, so they run
 * before a screen renders.
 */
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { footballFeverRoutes } from './routes'
import FootballFeverGameInfoScreen from './screens/FootballFeverGameInfoScreen'
import FootballFeverPlayGameScreen from './screens/FootballFeverPlayGameScreen'
import FootballFeverSuccessScreen from './screens/FootballFeverSuccessScreen'
import './texts'

export default stack(footballFeverRoutes, {
  [names.ROUTE_FOOTBALL_FEVER_GAME_INFO]: FootballFeverGameInfoScreen,
  [names.ROUTE_FOOTBALL_FEVER_PLAY_GAME]: FootballFeverPlayGameScreen,
  [names.ROUTE_FOOTBALL_FEVER_SUCCESS]: FootballFeverSuccessScreen,
})
