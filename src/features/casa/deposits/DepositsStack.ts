import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { casaDepositsRouteMap } from './routes'
import AmendDepositInConclusionScreen from './screens/AmendDepositInConclusionScreen'
import AmendDepositResultScreen from './screens/AmendDepositResultScreen'
import AmendDepositScreen from './screens/AmendDepositScreen'
import ChooseDebitAccountScreen from './screens/ChooseDebitAccountScreen'
import OpenTermDepositScreen from './screens/OpenTermDepositScreen'
import RedeemDepositInConclusionScreen from './screens/RedeemDepositInConclusionScreen'
import RedeemDepositScreen from './screens/RedeemDepositScreen'
import RedeemDepositSuccessScreen from './screens/RedeemDepositSuccessScreen'
import TermDepositInConclusionScreen from './screens/TermDepositInConclusionScreen'
import TermDepositSuccessScreen from './screens/TermDepositSuccessScreen'

export default stack(casaDepositsRouteMap, {
  [names.ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT]: OpenTermDepositScreen,
  [names.ROUTE_CASA_DEPOSITS_TERM_CHOOSE_DEBIT_ACCOUNT]: ChooseDebitAccountScreen,
  [names.ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION]: TermDepositInConclusionScreen,
  [names.ROUTE_CASA_DEPOSITS_TERM_SUCCESS]: TermDepositSuccessScreen,
  [names.ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT]: RedeemDepositScreen,
  [names.ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION]: RedeemDepositInConclusionScreen,
  [names.ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS]: RedeemDepositSuccessScreen,
  [names.ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT]: AmendDepositScreen,
  [names.ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION]: AmendDepositInConclusionScreen,
  [names.ROUTE_CASA_DEPOSITS_AMEND_SUCCESS]: AmendDepositResultScreen,
})
