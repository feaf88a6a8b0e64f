import {
  ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION,
  ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN,
  ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS,
  ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transferBeneficiaryRoutes } from './routes'
import AddBeneficiary from './screens/AddBeneficiary'
import AddBeneficiaryCountrySelectionScreen from './screens/AddBeneficiaryCountrySelectionScreen'
import AddBeneficiaryDetailsScreen from './screens/AddBeneficiaryDetailsScreen'
import AddBeneficiaryReviewScreen from './screens/AddBeneficiaryReviewScreen'
import AddBeneficiaryTransactionStatusScreen from './screens/AddBeneficiaryTransactionStatusScreen'

export default stack(transferBeneficiaryRoutes, {
  [ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION]: AddBeneficiaryCountrySelectionScreen,
  [ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING]: AddBeneficiary,
  [ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN]: AddBeneficiaryDetailsScreen,
  [ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN]: AddBeneficiaryReviewScreen,
  [ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS]: AddBeneficiaryTransactionStatusScreen,
})
