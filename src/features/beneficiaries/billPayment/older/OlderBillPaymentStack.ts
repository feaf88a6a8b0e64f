import {
  ROUTE_ADD_BENEFICIARY_SCREEN,
  ROUTE_PROCESSING_BENEFICIARY,
  ROUTE_BENEFICIARY_SOURCE_SELECTION,
  ROUTE_BILL_PAYMENT_AMOUNT_SELECTION,
  ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT,
  ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION,
  ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS,
  ROUTE_ADD_BENEFICIARY_VIA_CATEGORY_SCREEN,
  ROUTE_MY_BILLPAYMENTS_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { beneficiaryRoutesMap } from './routes'
import BeneficiaryProcessingScreen from './screens/BeneficiaryProcessingScreen'
import BillerCategoryScreen from './screens/BillerCategoryScreen'
import BillPaymentAmountSelectionScreen from './screens/BillPaymentAmountSelectionScreen'
import BillPaymentBeneficiarySelectionScreen from './screens/BillPaymentBeneficiarySelectionScreen'
import BillPaymentSourceSelectionScreen from './screens/BillPaymentSourceSelectionScreen'
import BillPaymentsSampleScreen from './screens/BillPaymentsSampleScreen'
import RechargeBillerListScreen from './screens/RechargeBillerListScreen'
import { BillPaymentReceiptScreen, BillPaymentResultScreen } from './screens/resultScreens'
import './texts'

export default stack(beneficiaryRoutesMap, {
  [ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION]: BillPaymentBeneficiarySelectionScreen,
  [ROUTE_BILL_PAYMENT_AMOUNT_SELECTION]: BillPaymentAmountSelectionScreen,
  [ROUTE_BENEFICIARY_SOURCE_SELECTION]: BillPaymentSourceSelectionScreen,
  [ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS]: BillPaymentResultScreen,
  [ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT]: BillPaymentReceiptScreen,
  [ROUTE_MY_BILLPAYMENTS_SCREEN]: BillPaymentsSampleScreen,
  [ROUTE_ADD_BENEFICIARY_SCREEN]: RechargeBillerListScreen,
  [ROUTE_ADD_BENEFICIARY_VIA_CATEGORY_SCREEN]: BillerCategoryScreen,
  [ROUTE_PROCESSING_BENEFICIARY]: BeneficiaryProcessingScreen,
})
