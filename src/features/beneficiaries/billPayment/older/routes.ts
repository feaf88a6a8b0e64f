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
import { journey, screen } from '@/core/navigation/screens'
import type { BillBeneficiary } from '../types'

/** The older way of paying a bill, and the older lists of billers. Only links lead here. */
export const beneficiaryRoutesMap = journey('signedIn', () => import('./OlderBillPaymentStack'), {
  [ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION]: screen({ entry: true }),
  [ROUTE_BILL_PAYMENT_AMOUNT_SELECTION]: screen(),
  [ROUTE_BENEFICIARY_SOURCE_SELECTION]: screen(),
  /** `reason` is the text of the refusal. */
  [ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS]: screen<{ error?: boolean; reason?: string }>(),
  [ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT]: screen(),

  [ROUTE_MY_BILLPAYMENTS_SCREEN]: screen({ entry: true }),
  [ROUTE_ADD_BENEFICIARY_SCREEN]: screen({ entry: true }),
  [ROUTE_ADD_BENEFICIARY_VIA_CATEGORY_SCREEN]: screen<{
    item?: { items?: { actionLabel: string; serviceType?: string }[] }
  }>(),
  [ROUTE_PROCESSING_BENEFICIARY]: screen<{ beneficiary?: BillBeneficiary }>(),
})
