import {
  ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE,
  ROUTE_AMORTIZATION_DETAIL_VIEW,
  ROUTE_CARD_INFO_VIEW,
  ROUTE_DASH_UNCOLLECTED_CHARGES,
  ROUTE_LOAN_REPAYMENT_ACTIVITY,
  ROUTE_PRODUCT_INFO_DETAIL_VIEW,
  ROUTE_PRODUCT_INFO_VIEW,
  ROUTE_PRODUCT_LIST_VIEW,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { productRoutes } from './routes'
import ProductInfoView from './accounts/screens/ProductInfoView'
import CardInfoView from './cards/screens/CardInfoView'
import UncollectedChargesScreen from './charges/screens/UncollectedChargesScreen'
import ProductTypeList from './list/screens/ProductTypeList'
import AmortizationDetailScreen from './loans/screens/AmortizationDetailScreen'
import LoanRepaymentInquiryScreen from './loans/screens/LoanRepaymentInquiryScreen'
import NicknameEditScreen from './nickname/screens/NicknameEditScreen'
import ProductInfoDetailView from './summary/screens/ProductInfoDetailView'

export default stack(productRoutes, {
  [ROUTE_PRODUCT_LIST_VIEW]: ProductTypeList,
  [ROUTE_PRODUCT_INFO_VIEW]: ProductInfoView,
  [ROUTE_CARD_INFO_VIEW]: CardInfoView,
  [ROUTE_PRODUCT_INFO_DETAIL_VIEW]: ProductInfoDetailView,
  [ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE]: NicknameEditScreen,
  [ROUTE_LOAN_REPAYMENT_ACTIVITY]: LoanRepaymentInquiryScreen,
  [ROUTE_AMORTIZATION_DETAIL_VIEW]: AmortizationDetailScreen,
  [ROUTE_DASH_UNCOLLECTED_CHARGES]: UncollectedChargesScreen,
})
