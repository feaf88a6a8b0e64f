import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { transferBeneficiaryRoutes } from './routes'
import AddBeneficiary from './screens/AddBeneficiary'
import AddBeneficiaryCountrySelectionScreen from './screens/AddBeneficiaryCountrySelectionScreen'
import AddBeneficiaryDetailsScreen from './screens/AddBeneficiaryDetailsScreen'
import AddBeneficiaryReviewScreen from './screens/AddBeneficiaryReviewScreen'
import AddBeneficiaryTransactionStatusScreen from './screens/AddBeneficiaryTransactionStatusScreen'

export default stack(transferBeneficiaryRoutes, {
  [names.ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION]: AddBeneficiaryCountrySelectionScreen,
  [names.ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING]: AddBeneficiary,
  [names.ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN]: AddBeneficiaryDetailsScreen,
  [names.ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN]: AddBeneficiaryReviewScreen,
  [names.ROUTE_ADD_BENEFICIARY_TRANSACTION_STATUS]: AddBeneficiaryTransactionStatusScreen,
})
