import {
  ROUTE_ADD_NEW_BENE,
  ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN,
  ROUTE_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_BENEFICIARY_UPDATE_UTILITY,
  ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN,
  ROUTE_BILLPAYMENT_OVERVIEW,
  ROUTE_BILLPAYMENT_SUCCESS_SCREEN,
  ROUTE_BILLPAYMENTS_AMOUNT_ENTRY,
  ROUTE_BILLPAYMENTS_LANDING_PAGE,
  ROUTE_BILLPAYMENTS_PAYMENT_REVIEW,
  ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { billPaymentRoutes } from './routes'
import AddBillerBeneficiaryScreen from './screens/AddBillerBeneficiaryScreen'
import BillerBeneficiaryAddSuccessScreen from './screens/BillerBeneficiaryAddSuccessScreen'
import BillerBeneficiaryDetailsScreen from './screens/BillerBeneficiaryDetailsScreen'
import BillPaymentAmountEntryScreen from './screens/BillPaymentAmountEntryScreen'
import BillPaymentOverviewScreen from './screens/BillPaymentOverviewScreen'
import BillPaymentReviewScreen from './screens/BillPaymentReviewScreen'
import BillPaymentSuccessScreen from './screens/BillPaymentSuccessScreen'
import BillPaymentsLandingScreen from './screens/BillPaymentsLandingScreen'
import MyBillPaymentsScreen from './screens/MyBillPaymentsScreen'
import NewBillPaymentScreen from './screens/NewBillPaymentScreen'
import UtilityBeneficiaryFormScreen from './screens/UtilityBeneficiaryFormScreen'
import './texts'

export default stack(billPaymentRoutes, {
  [ROUTE_BILLPAYMENT_OVERVIEW]: BillPaymentOverviewScreen,
  [ROUTE_BILLPAYMENTS_LANDING_PAGE]: BillPaymentsLandingScreen,
  [ROUTE_ADD_NEW_BENE]: NewBillPaymentScreen,
  [ROUTE_BENEFICIARY_UPDATE_UTILITY]: UtilityBeneficiaryFormScreen,
  [ROUTE_BILLPAYMENTS_AMOUNT_ENTRY]: BillPaymentAmountEntryScreen,
  [ROUTE_BILLPAYMENTS_PAYMENT_REVIEW]: BillPaymentReviewScreen,
  [ROUTE_BILLPAYMENT_SUCCESS_SCREEN]: BillPaymentSuccessScreen,
  [ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN]: MyBillPaymentsScreen,
  [ROUTE_BENEFICIARY_DETAILS_SCREEN]: BillerBeneficiaryDetailsScreen,
  [ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN]: AddBillerBeneficiaryScreen,
  [ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN]: BillerBeneficiaryAddSuccessScreen,
})
