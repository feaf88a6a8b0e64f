import { useTranslation } from 'react-i18next'
import { usePrice } from '@/core/journey/usePrice'
import { isVelmora } from '../moneyTransferConstants'
import type { Eligibility } from '../types'
import { costsOf } from './costs'
import { getPaymentEligibilityRequestBody } from './payloads'
import { checkPaymentEligibility, requestServiceCharges } from './requests'
import type { Transfer } from './transfer'

/**
 * The transfer of the review, with the charges that the bank takes now. Those that the form couldn't find out are left to
 * the bank: they keep nobody from paying.
 */
export function useCharges(entered: Transfer) {
  const { t } = useTranslation()
  const changed = t('moneyTransfer.review.charge.changed')
  const { source, beneficiary, currency, isQrPayment, serviceType, quotes } = entered
  const usual = usePrice(
    requestServiceCharges,
    { accountType: source?.accountType, currency },
    // Only what this transfer costs: the beneficiary may bear the charges, or a promotion waive them.
    (serviceCharges) => costsOf({ ...entered, quotes: { ...quotes, serviceCharges } }).charge,
    { skip: isQrPayment || isVelmora(beneficiary) || !quotes.serviceCharges, known: quotes.serviceCharges, changed },
  )
  /** A way that has closed meanwhile has no price. The bank says why when it refuses the order. */
  const verdictIn = (verdicts?: Eligibility | null) =>
    verdicts?.[serviceType]?.qrDetails ? verdicts[serviceType] : entered.verdict
  const quick = usePrice(
    checkPaymentEligibility,
    getPaymentEligibilityRequestBody(entered),
    // Taken from another currency it moves with the exchange rate, which keeps nobody from paying.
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
