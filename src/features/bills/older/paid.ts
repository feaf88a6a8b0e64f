import { useDispatch } from 'react-redux'
import { finishJourney } from '@/core/navigation/navigationService'
import { totalOf } from '../billTexts'
import type { ReviewData } from '../paymentRules'
import { billPayment, clearBillPaymentBeneficiary } from '../state'
import type { PaymentInfo, PaymentOutcome } from '../types'

export type Paid = ReturnType<typeof paidOf>

/** The data of a payment for its receipt. */
export const paidOf = (
  { serviceCode, identifier, paidTo, isAdhoc }: PaymentInfo,
  payment: ReviewData,
  { referenceNo: reference }: PaymentOutcome,
) => ({ serviceCode, identifier, paidTo, isAdhoc, account: payment.account, total: totalOf(payment), reference })

/** Closes a receipt, and clears the journey's choices. */
export function useLeave() {
  const dispatch = useDispatch()
  return () => {
    finishJourney()
    dispatch(clearBillPaymentBeneficiary())
    dispatch(billPayment.clear())
  }
}
