import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { beneficiaryRoutesMap } from './routes'
import BeneficiaryProcessingScreen from './screens/BeneficiaryProcessingScreen'
import BillPaymentAmountSelectionScreen from './screens/BillPaymentAmountSelectionScreen'
import BillPaymentBeneficiarySelectionScreen from './screens/BillPaymentBeneficiarySelectionScreen'
import BillPaymentReceiptScreen from './screens/BillPaymentReceiptScreen'
import BillPaymentResultScreen from './screens/BillPaymentResultScreen'
import BillPaymentSourceSelectionScreen from './screens/BillPaymentSourceSelectionScreen'
import BillPaymentsSampleScreen from './screens/BillPaymentsSampleScreen'
import BillerCategoryScreen from './screens/BillerCategoryScreen'
import RechargeBillerListScreen from './screens/RechargeBillerListScreen'
import './texts'

export default stack(beneficiaryRoutesMap, {
  [names.ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION]: BillPaymentBeneficiarySelectionScreen,
  [names.ROUTE_BILL_PAYMENT_AMOUNT_SELECTION]: BillPaymentAmountSelectionScreen,
  [names.ROUTE_BENEFICIARY_SOURCE_SELECTION]: BillPaymentSourceSelectionScreen,
  [names.ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS]: BillPaymentResultScreen,
  [names.ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT]: BillPaymentReceiptScreen,
  [names.ROUTE_MY_BILLPAYMENTS_SCREEN]: BillPaymentsSampleScreen,
  [names.ROUTE_ADD_BENEFICIARY_SCREEN]: RechargeBillerListScreen,
  [names.ROUTE_ADD_BENEFICIARY_VIA_CATEGORY_SCREEN]: BillerCategoryScreen,
  [names.ROUTE_PROCESSING_BENEFICIARY]: BeneficiaryProcessingScreen,
})
