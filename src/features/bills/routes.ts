import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { PaymentSource } from '@/core/state/paymentSource'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { ReviewData } from './paymentRules'
import type { BillBeneficiary, BillerAccount, PaymentOutcome } from './types'

/** Whether an account is saved as a beneficiary, or paid just once. */
export type ScreenType = 'Add' | 'AdHoc'

/** The payments tab, the saved billers, and the payment of a bill. */
export const billPaymentRoutes = journey('signedIn', () => import('./BillPaymentsStack'), {
  [names.NAVIGATOR_BILL_PAYMENTS]: names.ROUTE_BILLPAYMENT_OVERVIEW,
  [names.ROUTE_BILLPAYMENT_OVERVIEW]: screen({
    entry: true,
    needs: ActionKeys.BILLPAYMENTS_VIEW,
    tab: BottomNavs.Payments,
  }),
  [names.ROUTE_BILLPAYMENTS_LANDING_PAGE]: screen({
    entry: true,
    needs: [ActionKeys.BILLPAYMENTS_VIEW, ActionKeys.BILLPAYMENTS_BENEFICIARY_VIEW],
    hub: true,
  }),
  [names.ROUTE_ADD_NEW_BENE]: screen({
    entry: true,
    needs: [ActionKeys.BILLPAYMENTS_VIEW, ActionKeys.BENEFICIARY_ADD],
  }),
  [names.ROUTE_BENEFICIARY_UPDATE_UTILITY]: screen<{ billType: { serviceType: string }; screenType?: ScreenType }>(),
  [names.ROUTE_BILLPAYMENTS_AMOUNT_ENTRY]: screen<{ beneDetails: { beneData: BillerAccount } }>(),
  [names.ROUTE_BILLPAYMENTS_PAYMENT_REVIEW]: screen<{ reviewData: ReviewData }>(),
  [names.ROUTE_BILLPAYMENT_SUCCESS_SCREEN]: screen<{
    reviewData: ReviewData
    source?: PaymentSource
    outcome: PaymentOutcome
  }>(),

  [names.NAVIGATOR_BILL_PAYMENT_BENEFICIARY]: names.ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN,
  [names.ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN]: screen({
    entry: true,
    needs: ActionKeys.BILLPAYMENTS_BENEFICIARY_VIEW,
    hub: true,
  }),
  [names.ROUTE_BENEFICIARY_DETAILS_SCREEN]: screen<{ beneficiaryDetails: BillBeneficiary }>(),
  [names.ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN]: screen(),
  [names.ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN]: screen<{ beneficiary?: BillBeneficiary }>(),
})
