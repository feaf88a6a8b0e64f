import './texts'
import '../page/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { productsRouteMap } from './routes'
import AccountDetail from './screens/AccountDetail'
import AccountInfo from './screens/AccountInfo'
import AccountTransactionDetail from './screens/AccountTransactionDetail'
import CardDetail from './screens/CardDetail'
import CardInfo from './screens/CardInfo'
import CardTransactionDetail from './screens/CardTransactionDetail'
import DepositDetail from './screens/DepositDetail'
import DepositInfo from './screens/DepositInfo'
import LoanDetail from './screens/LoanDetail'
import LoanDetailScreen from './screens/LoanDetailScreen'
import LoanInfo from './screens/LoanInfo'
import VTCDetail from './screens/VTCDetail'
import VTCInfo from './screens/VTCInfo'

export default stack(productsRouteMap, {
  [names.ROUTE_DASH_ACCOUNT_DETAIL]: AccountDetail,
  [names.ROUTE_DASH_ACCOUNT_INFO]: AccountInfo,
  [names.ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL]: AccountTransactionDetail,
  [names.ROUTE_DASH_CREDIT_CARD_DETAIL]: CardDetail,
  [names.ROUTE_DASH_CREDIT_CARD_INFO]: CardInfo,
  [names.ROUTE_DASH_CREDIT_CARD_TRANSACTION]: CardTransactionDetail,
  [names.ROUTE_DASH_DEPOSIT_DETAIL]: DepositDetail,
  [names.ROUTE_DASH_DEPOSIT_INFO]: DepositInfo,
  [names.ROUTE_DASH_LOAN_DETAIL]: LoanDetail,
  [names.ROUTE_DASH_LOAN_INFO]: LoanInfo,
  [names.ROUTE_DASH_VTC_DETAIL]: VTCDetail,
  [names.ROUTE_DASH_VTC_INFO]: VTCInfo,
  [names.ROUTE_LOAN_DETAIL_SCREEN]: LoanDetailScreen,
})
