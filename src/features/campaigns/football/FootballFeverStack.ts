import {
  ROUTE_FOOTBALL_FEVER_GAME_INFO,
  ROUTE_FOOTBALL_FEVER_PLAY_GAME,
  ROUTE_FOOTBALL_FEVER_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import './texts'
import { footballFeverRoutes } from './routes'
import { FootballFeverGameInfoScreen } from './screens/FootballFeverGameInfoScreen'
import { FootballFeverPlayGameScreen } from './screens/FootballFeverPlayGameScreen'
import { FootballFeverSuccessScreen } from './screens/FootballFeverSuccessScreen'

export default stack(footballFeverRoutes, {
  [ROUTE_FOOTBALL_FEVER_GAME_INFO]: FootballFeverGameInfoScreen,
  [ROUTE_FOOTBALL_FEVER_PLAY_GAME]: FootballFeverPlayGameScreen,
  [ROUTE_FOOTBALL_FEVER_SUCCESS]: FootballFeverSuccessScreen,
})
