import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { AccountDetails } from '@/features/products/shared/types'
import type { Contact } from '../shared/delivery'
import type { Receipt } from '../shared/state'
import type { ChequeBookOrder, StatementOrder } from './state'

type OfAccount = { productDetails: AccountDetails }
export type Booked = { bookingDetails?: Receipt & Partial<Contact> & { deliveryDate?: string } }

export const casaOtherFeaturesRouteMap = journey('signedIn', () => import('./ChequesAndStatementsStack'), {
  [names.ROUTE_CASA_CHEQUE_BOOK_SIGNATURE]: screen(),
  [names.ROUTE_CASA_CHEQUE_BOOK_REQUEST]: screen<OfAccount>({ needs: ActionKeys.ACCOUNTS_CHEQUEBOOK_REQUEST }),
  [names.ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST]: screen<{ requestDetails: ChequeBookOrder & Contact }>(),
  [names.ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS]: screen<Booked>(),
  [names.ROUTE_CASA_PAPER_STATEMENTS_REQUEST]: screen<OfAccount>({ needs: ActionKeys.ACCOUNTS_PAPERSTATEMENT_REQUEST }),
  [names.ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST]: screen<{ requestDetails: StatementOrder & Contact }>(),
  [names.ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS]: screen<Booked>(),
})
