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
} from '@/core/navigation/routeNames'
import { lazyScreen, type Screen } from '@/core/navigation/screens'

/** One screen of a file that holds those of a product. */
const screenOf = <Name extends string>(load: () => Promise<Record<Name, Screen>>, name: Name) =>
  lazyScreen(() => load().then((screens) => ({ default: screens[name] })))

const account = () => import('./screens/Account')
const card = () => import('./screens/Card')
const deposit = () => import('./screens/Deposit')
const loan = () => import('./screens/Loan')
const certificate = () => import('./screens/VTC')

/** The older pages of each product, by the names that others open them with; the card services join here. */
export const productsRouteMap = {
  [ROUTE_DASH_ACCOUNT_DETAIL]: screenOf(account, 'AccountDetail'),
  [ROUTE_DASH_ACCOUNT_INFO]: screenOf(account, 'AccountInfo'),
  [ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL]: screenOf(account, 'TransactionDetail'),
  [ROUTE_DASH_CREDIT_CARD_DETAIL]: screenOf(card, 'CardDetail'),
  [ROUTE_DASH_CREDIT_CARD_INFO]: screenOf(card, 'CardInfo'),
  [ROUTE_DASH_CREDIT_CARD_TRANSACTION]: screenOf(card, 'TransactionDetail'),
  [ROUTE_DASH_DEPOSIT_DETAIL]: screenOf(deposit, 'DepositDetail'),
  [ROUTE_DASH_DEPOSIT_INFO]: screenOf(deposit, 'DepositInfo'),
  [ROUTE_DASH_LOAN_DETAIL]: screenOf(loan, 'LoanDetail'),
  [ROUTE_DASH_LOAN_INFO]: screenOf(loan, 'LoanInfo'),
  [ROUTE_DASH_VTC_DETAIL]: screenOf(certificate, 'VTCDetail'),
  [ROUTE_DASH_VTC_INFO]: screenOf(certificate, 'VTCInfo'),
}
