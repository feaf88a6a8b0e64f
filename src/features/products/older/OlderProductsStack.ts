import {
  ROUTE_DASH_ACCOUNT_DETAIL,
  ROUTE_DASH_ACCOUNT_INFO,
  ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL,
  ROUTE_DASH_CREDIT_CARD_DETAIL,
  ROUTE_DASH_CREDIT_CARD_INFO,
  ROUTE_DASH_CREDIT_CARD_TRANSACTION,
  ROUTE_DASH_DEPOSIT_DETAIL,
  ROUTE_DASH_DEPOSIT_INFO,
  ROUTE_DASH_LOAN_DETAIL,
  ROUTE_DASH_LOAN_INFO,
  ROUTE_DASH_VTC_DETAIL,
  ROUTE_DASH_VTC_INFO,
  ROUTE_LOAN_DETAIL_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { productsRouteMap } from './routes'

import * as Account from './screens/Account'
import * as Card from './screens/Card'
import * as Deposit from './screens/Deposit'
import * as Loan from './screens/Loan'
import * as VTC from './screens/VTC'
import LoanDetailScreen from './screens/LoanDetailScreen'

export default stack(productsRouteMap, {
  [ROUTE_DASH_ACCOUNT_DETAIL]: Account.AccountDetail,
  [ROUTE_DASH_ACCOUNT_INFO]: Account.AccountInfo,
  [ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL]: Account.TransactionDetail,
  [ROUTE_DASH_CREDIT_CARD_DETAIL]: Card.CardDetail,
  [ROUTE_DASH_CREDIT_CARD_INFO]: Card.CardInfo,
  [ROUTE_DASH_CREDIT_CARD_TRANSACTION]: Card.TransactionDetail,
  [ROUTE_DASH_DEPOSIT_DETAIL]: Deposit.DepositDetail,
  [ROUTE_DASH_DEPOSIT_INFO]: Deposit.DepositInfo,
  [ROUTE_DASH_LOAN_DETAIL]: Loan.LoanDetail,
  [ROUTE_DASH_LOAN_INFO]: Loan.LoanInfo,
  [ROUTE_DASH_VTC_DETAIL]: VTC.VTCDetail,
  [ROUTE_DASH_VTC_INFO]: VTC.VTCInfo,
  [ROUTE_LOAN_DETAIL_SCREEN]: LoanDetailScreen,
})
