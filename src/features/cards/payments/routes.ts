import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ApiFailure } from '@/core/state/requestState'
import type { Amount } from '@/core/utils/amounts'
import type { BillBeneficiary } from '@/features/bills/types'
import type { OwnCardPayee, PaymentParams } from './types'

export const cardPaymentRoutes = journey('signedIn', () => import('./CardPaymentStack'), {
  [names.NAVIGATOR_CARD_PAYMENT]: names.ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS,
  [names.ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION]: screen<{ enableBack?: boolean; fromAccount?: string }>({
    entry: true,
    needs: ActionKeys.VELMORA_CARDPAYMENTS_CCP_VIEW,
  }),
  [names.ROUTE_CARD_PAYMENT_OWN_CC_PAYMENT_DETAILS]: screen<{
    paymentParams: OwnCardPayee
    /** The amount to pay before the card can be cancelled, including the debts of its supplementary cards. */
    settlement?: number
    fromAccount?: string
  }>(),
  [names.ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS]: screen<{ beneficiary: BillBeneficiary; fromAccount?: string }>(),
  [names.ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW]: screen<{
    paymentParams: PaymentParams
    /** The amount owed when the customer chose how much to pay. */
    owed?: Amount
    /** True if the card is paid off to cancel it. Then `owed` includes the debts of its supplementary cards. */
    isSettling?: boolean
  }>(),
  [names.ROUTE_CARD_PAYMENT_SUCCESS]: screen<{
    paymentParams: PaymentParams
    response?: { referenceNo?: string }
    error?: ApiFailure
  }>(),
  [names.ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD]: screen<{ withinVelmora?: boolean }>(),
  [names.ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS]: screen<{ beneParams: BillBeneficiary }>(),
})
