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
    /** What has to be paid before the card can be cancelled, with what its supplementary cards owe. */
    settlement?: number
    fromAccount?: string
  }>(),
  [names.ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS]: screen<{ beneficiary: BillBeneficiary; fromAccount?: string }>(),
  [names.ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW]: screen<{
    paymentParams: PaymentParams
    /** What was owed on the card when the amount was chosen. */
    owed?: Amount
    /** So that the card can be cancelled: what its supplementary cards owe counts too. */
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
