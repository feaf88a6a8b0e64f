import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { casaOtherFeaturesRouteMap } from './routes'
import ChequeBookRequestScreen from './screens/ChequeBookRequestScreen'
import ChequeBookSignatureScreen from './screens/ChequeBookSignatureScreen'
import ChequeBookSubmitScreen from './screens/ChequeBookSubmitScreen'
import ChequeBookSuccessScreen from './screens/ChequeBookSuccessScreen'
import PaperStatementsRequestScreen from './screens/PaperStatementsRequestScreen'
import PaperStatementsSubmitScreen from './screens/PaperStatementsSubmitScreen'
import PaperStatementsSuccessScreen from './screens/PaperStatementsSuccessScreen'

export default stack(casaOtherFeaturesRouteMap, {
  [names.ROUTE_CASA_CHEQUE_BOOK_SIGNATURE]: ChequeBookSignatureScreen,
  [names.ROUTE_CASA_CHEQUE_BOOK_REQUEST]: ChequeBookRequestScreen,
  [names.ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST]: ChequeBookSubmitScreen,
  [names.ROUTE_CASA_CHEQUE_BOOK_REQUEST_SUCCESS]: ChequeBookSuccessScreen,
  [names.ROUTE_CASA_PAPER_STATEMENTS_REQUEST]: PaperStatementsRequestScreen,
  [names.ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST]: PaperStatementsSubmitScreen,
  [names.ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS]: PaperStatementsSuccessScreen,
})
