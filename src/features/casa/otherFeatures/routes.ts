import {
  ROUTE_CASA_CHEQUE_BOOK_REQUEST,
  ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS,
  ROUTE_CASA_CHEQUE_BOOK_SIGNATURE,
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST,
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS,
  ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST,
  ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AccountDetails } from '@/features/products/types'
import type { Contact } from '../shared/delivery'
import type { Receipt } from '../shared/state'
import type { ChequeBookOrder, StatementOrder } from './state'

type OfAccount = { productDetails?: AccountDetails }
export type Booked = { bookingDetails?: Receipt & Partial<Contact> & { deliveryDate?: string } }

export const casaOtherFeaturesRouteMap = journey('signedIn', () => import('./OtherFeaturesStack'), {
  [ROUTE_CASA_CHEQUE_BOOK_SIGNATURE]: screen(),
  [ROUTE_CASA_CHEQUE_BOOK_REQUEST]: screen<OfAccount>({ entry: true }),
  [ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST]: screen<{ requestDetails: ChequeBookOrder & Contact }>(),
  [ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS]: screen<Booked>(),
  [ROUTE_CASA_PAPER_STATEMENTS_REQUEST]: screen<OfAccount>({ entry: true }),
  [ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST]: screen<{ requestDetails: StatementOrder & Contact }>(),
  [ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS]: screen<Booked>(),
})
