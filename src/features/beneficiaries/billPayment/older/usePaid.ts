/*
 * Gathers what a screen needs to show a finished payment and to leave it. It gives undefined until
 * the store holds both the payment and its outcome.
 */
import { useDispatch } from 'react-redux'
import { finishJourney } from '@/core/navigation/navigationService'
import { useAppSelector } from '@/core/state/useAppSelector'
import { totalOf } from '../billTexts'
import { billPayment, clearBillPaymentBeneficiary } from '../state'
import { usePaymentInfo } from './paymentInfo'

/** The payment that has just been made, and the way out that forgets it. */
export function usePaid() {
  const dispatch = useDispatch()
  const { info, payment } = usePaymentInfo()
  const outcome = useAppSelector((state) => state.beneficiaries.billpayment.payment.pay.response)
  const leave = () => {
    // Leaving comes first: with the store cleared, an open screen would find no payment.
    finishJourney()
    dispatch(clearBillPaymentBeneficiary())
    dispatch(billPayment.clear())
  }
  return payment && outcome
    ? { ...info, account: payment.account, total: totalOf(payment), reference: outcome.referenceNo, leave }
    : undefined
}
