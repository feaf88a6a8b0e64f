import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { BillBeneficiary } from '../types'
import type { Paid } from './paid'

/** The older journey for paying a bill, and the older lists of billers. They are opened only by links. */
export const beneficiaryRoutesMap = journey('signedIn', () => import('./OlderBillPaymentStack'), {
  [names.ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION]: screen({
    entry: true,
    needs: [ActionKeys.BILLPAYMENTS_VIEW, ActionKeys.BILLPAYMENTS_BENEFICIARY_VIEW],
  }),
  [names.ROUTE_BILL_PAYMENT_AMOUNT_SELECTION]: screen(),
  [names.ROUTE_BENEFICIARY_SOURCE_SELECTION]: screen(),
  /** `reason` is the text of a refusal. */
  [names.ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS]: screen<{ paid?: Paid; error?: boolean; reason?: string }>(),
  [names.ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT]: screen<{ paid: Paid }>(),

  // It shows sample bills, so no link may open it for a customer.
  [names.ROUTE_MY_BILLPAYMENTS_SCREEN]: screen(),
  [names.ROUTE_ADD_BENEFICIARY_SCREEN]: screen({
    entry: true,
    needs: [ActionKeys.BILLPAYMENTS_BENEFICIARY_VIEW, ActionKeys.BENEFICIARY_ADD],
  }),
  [names.ROUTE_ADD_BENEFICIARY_VIA_CATEGORY_SCREEN]: screen<{
    item?: { items?: { actionLabel: string; serviceType?: string }[] }
  }>(),
  [names.ROUTE_PROCESSING_BENEFICIARY]: screen<{ beneficiary?: BillBeneficiary }>(),
})
