import {
  ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT,
  ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_AMEND_SUCCESS,
  ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT,
  ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS,
  ROUTE_CASA_DEPOSITS_TERM_CHOOSE_DEBIT_ACCOUNT,
  ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT,
  ROUTE_CASA_DEPOSITS_TERM_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { AmendDepositInConclusionScreen, AmendDepositResultScreen, AmendDepositScreen } from './amendScreens'
import { ChooseDebitAccountScreen, TermDepositInConclusionScreen, TermDepositSuccessScreen } from './bookingScreens'
import OpenTermDepositScreen from './OpenTermDepositScreen'
import { RedeemDepositInConclusionScreen, RedeemDepositScreen, RedeemDepositSuccessScreen } from './redeemScreens'
import { casaDepositsRouteMap } from './routes'

export default stack(casaDepositsRouteMap, {
  [ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT]: OpenTermDepositScreen,
  [ROUTE_CASA_DEPOSITS_TERM_CHOOSE_DEBIT_ACCOUNT]: ChooseDebitAccountScreen,
  [ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION]: TermDepositInConclusionScreen,
  [ROUTE_CASA_DEPOSITS_TERM_SUCCESS]: TermDepositSuccessScreen,
  [ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT]: RedeemDepositScreen,
  [ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION]: RedeemDepositInConclusionScreen,
  [ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS]: RedeemDepositSuccessScreen,
  [ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT]: AmendDepositScreen,
  [ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION]: AmendDepositInConclusionScreen,
  [ROUTE_CASA_DEPOSITS_AMEND_SUCCESS]: AmendDepositResultScreen,
})
