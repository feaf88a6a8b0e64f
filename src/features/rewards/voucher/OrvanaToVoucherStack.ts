import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { voucherRoutes } from './routes'
import AboutVoucher from './screens/AboutVoucher'
import ChooseVoucher from './screens/ChooseVoucher'
import VoucherChildTNC from './screens/VoucherChildTNC'
import VoucherRedeemFail from './screens/VoucherRedeemFail'
import VoucherRedeemSuccess from './screens/VoucherRedeemSuccess'
import VoucherReview from './screens/VoucherReview'
import VoucherTNC from './screens/VoucherTNC'

export default stack(voucherRoutes, {
  [names.ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT]: withGraphQLClient(ChooseVoucher),
  [names.ROUTE_ORVANA_TO_VOUCHER_REVIEW]: withGraphQLClient(VoucherReview),
  [names.ROUTE_ORVANA_TO_VOUCHER_ABOUT]: withGraphQLClient(AboutVoucher),
  [names.ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS]: withGraphQLClient(VoucherRedeemSuccess),
  [names.ROUTE_ORVANA_TO_VOUCHER_TNC]: withGraphQLClient(VoucherTNC),
  [names.ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC]: VoucherChildTNC,
  [names.ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL]: VoucherRedeemFail,
})
