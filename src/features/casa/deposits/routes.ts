import type { Summary } from '@/core/journey/summary'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { DepositDetails } from '@/features/products/shared/types'
import type { Receipt } from '../shared/state'
import type { Amendment, OpenedDeposit, Redemption } from './state'

type OfDeposit = { productDetails?: DepositDetails }

export const casaDepositsRouteMap = journey('signedIn', () => import('./DepositsStack'), {
  [names.ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT]: screen({ entry: true, needs: ActionKeys.DEPOSITS_APPLY }),
  [names.ROUTE_CASA_DEPOSITS_TERM_CHOOSE_DEBIT_ACCOUNT]: screen(),
  [names.ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION]: screen<{
    firstAccountNo: string
    firstAccountBranch?: string
    secondAccountNo: string
    secondAccountBranch?: string
  }>(),
  [names.ROUTE_CASA_DEPOSITS_TERM_SUCCESS]: screen<Receipt & OpenedDeposit>(),
  [names.ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT]: screen<OfDeposit>(),
  [names.ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION]: screen<OfDeposit & Redemption>(),
  [names.ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS]: screen<Receipt & { summary?: Summary }>(),
  [names.ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT]: screen<OfDeposit>(),
  [names.ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION]: screen<OfDeposit & Amendment>(),
  [names.ROUTE_CASA_DEPOSITS_AMEND_SUCCESS]: screen<Receipt & { error?: boolean }>(),
})
