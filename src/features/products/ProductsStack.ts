/*
 * Binds the product route names to the screens that show them and exports the result as one stack.
 * The text modules are imported for their side effects alone and come first, so they have run
 * before the screen modules below are evaluated. Nothing refers to them by name, yet removing them
 * would drop whatever they set up.
 */
import './texts'
import './page/texts'
import './cards/texts'
import './summary/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import ProductInfoView from './page/screens/ProductInfoView'
import CardInfoView from './cards/screens/CardInfoView'
import UncollectedChargesScreen from './charges/screens/UncollectedChargesScreen'
import ProductTypeList from './list/screens/ProductTypeList'
import AmortizationDetailScreen from './loans/screens/AmortizationDetailScreen'
import LoanRepaymentInquiryScreen from './loans/screens/LoanRepaymentInquiryScreen'
import NicknameEditScreen from './nickname/screens/NicknameEditScreen'
import { productRoutes } from './routes'
import ProductInfoDetailView from './summary/screens/ProductInfoDetailView'

/**
 * The keys are computed from the route name constants, so a route is renamed in one place. A new
 * screen needs its entry here beside its import.
 */
export default stack(productRoutes, {
  [names.ROUTE_PRODUCT_LIST_VIEW]: ProductTypeList,
  [names.ROUTE_PRODUCT_INFO_VIEW]: ProductInfoView,
  [names.ROUTE_CARD_INFO_VIEW]: CardInfoView,
  [names.ROUTE_PRODUCT_INFO_DETAIL_VIEW]: ProductInfoDetailView,
  [names.ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE]: NicknameEditScreen,
  [names.ROUTE_LOAN_REPAYMENT_ACTIVITY]: LoanRepaymentInquiryScreen,
  [names.ROUTE_AMORTIZATION_DETAIL_VIEW]: AmortizationDetailScreen,
  [names.ROUTE_DASH_UNCOLLECTED_CHARGES]: UncollectedChargesScreen,
})
