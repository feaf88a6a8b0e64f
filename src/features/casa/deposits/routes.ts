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
import { journey, screen } from '@/core/navigation/screens'
import type { DepositDetails } from '@/features/products/types'
import type { Receipt } from '../shared/state'
import type { Amendment, Redemption } from './state'

type OfDeposit = { productDetails?: DepositDetails }

export const casaDepositsRouteMap = journey('signedIn', () => import('./DepositsStack'), {
  [ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT]: screen({ entry: true }),
  [ROUTE_CASA_DEPOSITS_TERM_CHOOSE_DEBIT_ACCOUNT]: screen(),
  [ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION]: screen<{
    firstAccountNo: string
    firstAccountBranch?: string
    secondAccountNo: string
    secondAccountBranch?: string
  }>(),
  [ROUTE_CASA_DEPOSITS_TERM_SUCCESS]: screen<Receipt & { accountNo?: string }>(),
  [ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT]: screen<OfDeposit>(),
  [ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION]: screen<OfDeposit & Redemption>(),
  [ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS]: screen<Receipt>(),
  [ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT]: screen<OfDeposit>(),
  [ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION]: screen<OfDeposit & Amendment>(),
  [ROUTE_CASA_DEPOSITS_AMEND_SUCCESS]: screen<Receipt & { error?: boolean }>(),
})
