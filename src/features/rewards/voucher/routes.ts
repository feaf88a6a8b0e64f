import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { ApiFailure } from '@/core/state/requestState'
import type { Partner, Voucher, VoucherRate } from '../shared/types'

type VoucherChoice = { voucherData: Partner; rate: VoucherRate }

export const voucherRoutes = journey('signedIn', () => import('./OrvanaToVoucherStack'), {
  [names.NAVIGATOR_ORVANA_TO_VOUCHER_STACK]: names.ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT,
  [names.ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT]: screen<{ voucherData: Partner }>(),
  [names.ROUTE_ORVANA_TO_VOUCHER_REVIEW]: screen<VoucherChoice>(),
  [names.ROUTE_ORVANA_TO_VOUCHER_ABOUT]: screen<{ voucherData: Partner }>(),
  [names.ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS]: screen<VoucherChoice & { data: Voucher }>(),
  [names.ROUTE_ORVANA_TO_VOUCHER_TNC]: screen<{ voucherTermsCmsKey: string; childrenCmsId: string }>(),
  [names.ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC]: screen<{ voucherChildCMSKey: string }>(),
  [names.ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL]: screen<{
    data: Pick<ApiFailure, 'errorCode' | 'message'>
    notEnoughPointsErrorDesc?: string
  }>(),
})
