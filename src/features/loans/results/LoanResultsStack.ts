import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loanResultRoutes } from './routes'
import DebtConsolidation from './screens/DebtConsolidation'
import GenericRejection from './screens/GenericRejection'
import GenericSuccess from './screens/GenericSuccess'
import KYCRequiredScreen from './screens/KYCRequiredScreen'
import LoanConfirmation from './screens/LoanConfirmation'
import LocationPermissionRejection from './screens/LocationPermissionRejection'
import OzaConfirmation from './screens/OzaConfirmation'

export default stack(loanResultRoutes, {
  [names.ROUTE_LOANS_GENERIC_SUCCESS]: GenericSuccess,
  [names.ROUTE_LOANS_OZA_CONFIRMATION]: OzaConfirmation,
  [names.ROUTE_LOANS_CONFIRMATION]: LoanConfirmation,
  [names.ROUTE_LOANS_GENERIC_REJECTION]: GenericRejection,
  [names.ROUTE_LOANS_LOCATION_PERMISSION_REJECTION]: LocationPermissionRejection,
  [names.ROUTE_KYC_REQUIRED_SCREEN]: KYCRequiredScreen,
  [names.ROUTE_DEBT_CONSOLIDATION_SCREEN]: DebtConsolidation,
})
