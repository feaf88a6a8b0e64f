import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import '../texts'
import { birthdayRoutes } from './routes'
import BirthdayProgramErrorScreen from './screens/BirthdayProgramErrorScreen'
import BirthdayProgramLastScreen from './screens/BirthdayProgramLastScreen'
import BirthdayWelcomeScreen from './screens/BirthdayWelcomeScreen'
import BlowCandleScreen from './screens/BlowCandleScreen'
import FinalSurpriseScreen from './screens/FinalSurpriseScreen'
import GetCodeScreen from './screens/GetCodeScreen'
import OneSurpiseLeftScreen from './screens/OneSurpiseLeftScreen'

export default stack(birthdayRoutes, {
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_WELCOME]: BirthdayWelcomeScreen,
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW]: BlowCandleScreen,
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE]: GetCodeScreen,
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE]: withGraphQLClient(FinalSurpriseScreen),
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN]: BirthdayProgramLastScreen,
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN]: BirthdayProgramErrorScreen,
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT]: OneSurpiseLeftScreen,
})
