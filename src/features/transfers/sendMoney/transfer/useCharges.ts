import { useTranslation } from 'react-i18next'
import { usePrice } from '@/core/journey/usePrice'
import { isVelmora } from '../moneyTransferConstants'
import type { Eligibility } from '../types'
import { costsOf } from './costs'
import { getPaymentEligibilityRequestBody } from './payloads'
import { checkPaymentEligibility, requestServiceCharges } from './requests'
import type { Transfer } from './transfer'

/**
 * The reviewed transfer with its current charges. If the form couldn't fetch them, the bank calculates them, and the
 * payment isn't blocked.
 */
export function useCharges(entered: Transfer) {
  const { t } = useTranslation()
  const changed = t('moneyTransfer.review.charge.changed')
  const { source, beneficiary, currency, isQrPayment, serviceType, quotes } = entered
  const usual = usePrice(
    requestServiceCharges,
    { accountType: source?.accountType, currency },
    // Compares only what the sender pays: the beneficiary may bear the charges, or a promotion may waive them.
    (serviceCharges) => costsOf({ ...entered, quotes: { ...quotes, serviceCharges } }).charge,
    { skip: isQrPayment || isVelmora(beneficiary) || !quotes.serviceCharges, known: quotes.serviceCharges, changed },
  )
  /** A service type that is no longer available has no price. The bank returns the reason when it refuses the order. */
  const verdictIn = (verdicts?: Eligibility | null) =>
    verdicts?.[serviceType]?.qrDetails ? verdicts[serviceType] : entered.verdict
  const quick = usePrice(
    checkPaymentEligibility,
    getPaymentEligibilityRequestBody(entered),
    // With another source currency the charge changes with the exchange rate, which must not stop the payment.
    (verdicts) => source?.currency === 'AED' && costsOf({ ...entered, verdict: verdictIn(verdicts) }).charge,
    { skip: !isQrPayment || !entered.verdict?.qrDetails, known: quotes.paymentEligibilityResponse, changed },
  )
  const transfer: Transfer = {
    ...entered,
    quotes: { ...quotes, serviceCharges: usual.response ?? undefined },
    verdict: isQrPayment ? verdictIn(quick.response) : entered.verdict,
  }
  return { transfer, price: isQrPayment ? quick : usual }
}
