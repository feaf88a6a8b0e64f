import {
  ROUTE_ORVANA_TO_VOUCHER_ABOUT,
  ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC,
  ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS,
  ROUTE_ORVANA_TO_VOUCHER_REVIEW,
  ROUTE_ORVANA_TO_VOUCHER_TNC,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { voucherRoutes } from './routes'
import { AboutVoucher, VoucherChildTNC, VoucherTNC } from './screens/aboutVoucher'
import { ChooseVoucher, VoucherRedeemFail, VoucherRedeemSuccess, VoucherReview } from './screens/redeemVoucher'

export default stack(voucherRoutes, {
  [ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT]: withGraphQLClient(ChooseVoucher),
  [ROUTE_ORVANA_TO_VOUCHER_REVIEW]: withGraphQLClient(VoucherReview),
  [ROUTE_ORVANA_TO_VOUCHER_ABOUT]: withGraphQLClient(AboutVoucher),
  [ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS]: withGraphQLClient(VoucherRedeemSuccess),
  [ROUTE_ORVANA_TO_VOUCHER_TNC]: withGraphQLClient(VoucherTNC),
  [ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC]: VoucherChildTNC,
  [ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL]: VoucherRedeemFail,
})
