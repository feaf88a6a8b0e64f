import type { Summary } from '@/core/journey/summary'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { TransferRequest, TransferResult } from '../../shared/vocabulary'
import type { RecentDetails } from '../history/types'
import type { Payee, Promotion, Quotes } from '../types'
import type { Transfer } from './transfer'

export type Submitted = { transactionData: TransferResult; summary: Summary; payload: TransferRequest }
export type Refused = { transactionError: { errorCode?: string | null } }

export const sendMoneyRoutes = journey('signedIn', () => import('./SendMoneyStack'), {
  /** The form is reset whenever it gets parameters. */
  [names.ROUTE_SEND_MONEY_MAIN_SCREEN]: screen<{ beneficiary?: Payee; repeats?: RecentDetails }>({
    entry: true,
    needs: ActionKeys.GMONEY_TRANSFER_VIEW,
  }),
  [names.ROUTE_SEND_MONEY_ACCOUNT_SELECTION]: screen(),
  [names.ROUTE_SEND_MONEY_TRANSFER_AMOUNT_SCREEN]: screen(),
  [names.ROUTE_SEND_MONEY_CURRENCY_SELECTION_SCREEN]: screen({ fromBelow: true }),
  [names.ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS]: screen<{ quotes: Quotes }>(),
  [names.ROUTE_SEND_MONEY_POP_SELECTION]: screen<{ quotes: Quotes }>(),
  [names.ROUTE_SEND_MONEY_PAYMENT_SCHEDULE_SELECTION]: screen(),
  [names.ROUTE_SEND_MONEY_NORMAL_TRANSFER_INFO]: screen(),
  [names.ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN]: screen<{ promoCodesList: Promotion[] }>(),
  [names.ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN]: screen<{ transfer: Transfer; finTxnNo: string }>(),
  [names.ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN]: screen<Submitted | Refused>(),
})
