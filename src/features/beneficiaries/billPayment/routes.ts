/*
 * Lists the screens for paying bills and for saved billers, with the params they take, and names
 * their navigator through a dynamic import. The type argument of screen states what a caller has
 * to hand over, so the data of a payment travels in the params. A navigator's name stands for the
 * name of a screen, as NAVIGATOR_BILL_PAYMENTS does for the overview.
 */
import {
  NAVIGATOR_BILL_PAYMENT_BENEFICIARY,
  NAVIGATOR_BILL_PAYMENTS,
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
import { journey, screen } from '@/core/navigation/screens'
import type { PaymentSource } from '@/core/state/paymentSource'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { ReviewData } from './paymentRules'
import type { BillBeneficiary, BillerAccount, PaymentOutcome } from './types'

/** Whether an account is saved as a beneficiary, or paid once. */
export type ScreenType = 'Add' | 'AdHoc'

/** The payments tab, the saved billers, and the payment of a bill. */
export const billPaymentRoutes = journey('signedIn', () => import('./BillPaymentsNavigator'), {
  [NAVIGATOR_BILL_PAYMENTS]: ROUTE_BILLPAYMENT_OVERVIEW,
  [ROUTE_BILLPAYMENT_OVERVIEW]: screen({ entry: true, tab: BottomNavs.Payments }),
  [ROUTE_BILLPAYMENTS_LANDING_PAGE]: screen({ entry: true, hub: true }),
  [ROUTE_ADD_NEW_BENE]: screen({ entry: true }),
  [ROUTE_BENEFICIARY_UPDATE_UTILITY]: screen<{ billType: { serviceType: string }; screenType?: ScreenType }>(),
  [ROUTE_BILLPAYMENTS_AMOUNT_ENTRY]: screen<{ beneDetails: { beneData: BillerAccount } }>(),
  [ROUTE_BILLPAYMENTS_PAYMENT_REVIEW]: screen<{ reviewData: ReviewData }>(),
  [ROUTE_BILLPAYMENT_SUCCESS_SCREEN]: screen<{
    /**
     * The same type that the review screen takes, so the review can pass on what it was given.
     */
    reviewData: ReviewData
    /**
     * Optional, so the screen has to cope with a payment whose source isn't given.
     */
    source?: PaymentSource
    /**
     * Required: the screen can be opened only with the outcome of the payment at hand.
     */
    outcome: PaymentOutcome
  }>(),

  [NAVIGATOR_BILL_PAYMENT_BENEFICIARY]: ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN,
  [ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN]: screen({ entry: true, hub: true }),
  [ROUTE_BENEFICIARY_DETAILS_SCREEN]: screen<{ beneficiaryDetails: BillBeneficiary }>(),
  [ROUTE_RECHARGE_BILL_PAYMENTS_SCREEN]: screen(),
  [ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN]: screen<{ beneficiary?: BillBeneficiary }>(),
})
