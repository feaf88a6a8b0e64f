import {
  ROUTE_CASA_CHEQUE_BOOK_REQUEST,
  ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS,
  ROUTE_CASA_CHEQUE_BOOK_SIGNATURE,
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST,
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS,
  ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST,
  ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { ChequeBookRequestScreen, ChequeBookSubmitScreen } from './chequeBookScreens'
import ChequeBookSignatureScreen from './ChequeBookSignatureScreen'
import { PaperStatementsRequestScreen, PaperStatementsSubmitScreen } from './paperStatementScreens'
import { casaOtherFeaturesRouteMap } from './routes'
import { ChequeBookSuccessScreen, PaperStatementsSuccessScreen } from './successScreens'

export default stack(casaOtherFeaturesRouteMap, {
  [ROUTE_CASA_CHEQUE_BOOK_SIGNATURE]: ChequeBookSignatureScreen,
  [ROUTE_CASA_CHEQUE_BOOK_REQUEST]: ChequeBookRequestScreen,
  [ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST]: ChequeBookSubmitScreen,
  [ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS]: ChequeBookSuccessScreen,
  [ROUTE_CASA_PAPER_STATEMENTS_REQUEST]: PaperStatementsRequestScreen,
  [ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST]: PaperStatementsSubmitScreen,
  [ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS]: PaperStatementsSuccessScreen,
})
