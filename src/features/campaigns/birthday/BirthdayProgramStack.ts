import {
  ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE,
  ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE,
  ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT,
  ROUTE_OZA_BIRTHDAY_PROGRAM_WELCOME,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import '../texts'
import { birthdayRoutes } from './routes'
import { BlowCandleScreen } from './screens/BlowCandleScreen'
import { FinalSurpriseScreen } from './screens/FinalSurpriseScreen'
import {
  BirthdayProgramErrorScreen,
  BirthdayProgramLastScreen,
  BirthdayWelcomeScreen,
  GetCodeScreen,
  OneSurpiseLeftScreen,
} from './screens/greetings'

export default stack(birthdayRoutes, {
  [ROUTE_OZA_BIRTHDAY_PROGRAM_WELCOME]: BirthdayWelcomeScreen,
  [ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW]: BlowCandleScreen,
  [ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE]: GetCodeScreen,
  [ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE]: withGraphQLClient(FinalSurpriseScreen),
  [ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN]: BirthdayProgramLastScreen,
  [ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN]: BirthdayProgramErrorScreen,
  [ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT]: OneSurpiseLeftScreen,
})
