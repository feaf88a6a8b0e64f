import {
  ROUTE_DEBT_CONSOLIDATION_SCREEN,
  ROUTE_KYC_REQUIRED_SCREEN,
  ROUTE_LOANS_CONFIRMATION,
  ROUTE_LOANS_GENERIC_REJECTION,
  ROUTE_LOANS_GENERIC_SUCCESS,
  ROUTE_LOANS_LOCATION_PERMISSION_REJECTION,
  ROUTE_LOANS_OZA_CONFIRMATION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withOffer } from '../offer/useOffer'
import { loanResultRoutes } from './routes'
import {
  DebtConsolidation,
  GenericRejection,
  KYCRequiredScreen,
  LocationPermissionRejection,
} from './screens/rejectionScreens'
import { GenericSuccess, LoanConfirmation, OzaConfirmation } from './screens/successScreens'

export default stack(loanResultRoutes, {
  [ROUTE_LOANS_GENERIC_SUCCESS]: GenericSuccess,
  [ROUTE_LOANS_OZA_CONFIRMATION]: OzaConfirmation,
  [ROUTE_LOANS_CONFIRMATION]: withOffer(LoanConfirmation),
  [ROUTE_LOANS_GENERIC_REJECTION]: GenericRejection,
  [ROUTE_LOANS_LOCATION_PERMISSION_REJECTION]: LocationPermissionRejection,
  [ROUTE_KYC_REQUIRED_SCREEN]: KYCRequiredScreen,
  [ROUTE_DEBT_CONSOLIDATION_SCREEN]: DebtConsolidation,
})
