import {
  NAVIGATOR_ORVANA_TO_VOUCHER_STACK,
  ROUTE_ORVANA_TO_VOUCHER_ABOUT,
  ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC,
  ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS,
  ROUTE_ORVANA_TO_VOUCHER_REVIEW,
  ROUTE_ORVANA_TO_VOUCHER_TNC,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { ApiFailure } from '@/core/state/requestState'
import type { Partner, Voucher, VoucherRate } from '../types'

type VoucherChoice = { voucherData: Partner; rate: VoucherRate }

export const voucherRoutes = journey('signedIn', () => import('./OrvanaToVoucherStack'), {
  [NAVIGATOR_ORVANA_TO_VOUCHER_STACK]: ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT,
  [ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT]: screen<{ voucherData: Partner }>(),
  [ROUTE_ORVANA_TO_VOUCHER_REVIEW]: screen<VoucherChoice>(),
  [ROUTE_ORVANA_TO_VOUCHER_ABOUT]: screen<{ voucherData: Partner }>(),
  [ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS]: screen<VoucherChoice & { data: Voucher }>(),
  [ROUTE_ORVANA_TO_VOUCHER_TNC]: screen<{ voucherTermsCmsKey: string; childrenCmsId: string }>(),
  [ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC]: screen<{ voucherChildCMSKey: string }>(),
  [ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL]: screen<{
    data: Pick<ApiFailure, 'errorCode' | 'message'>
    notEnoughPointsErrorDesc?: string
  }>(),
})
