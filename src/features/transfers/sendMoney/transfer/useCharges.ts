import { usePrice } from '@/core/journey/usePrice'
import { isVelmora } from '../moneyTransferConstants'
import { getPaymentEligibilityRequestBody } from './payloads'
import { checkPaymentEligibility, requestServiceCharges } from './requests'
import type { Transfer } from './transfer'

/** The transfer of the review, with the charges that the bank takes now. */
export function useCharges(entered: Transfer) {
  const { source, beneficiary, currency, isQrPayment, serviceType, quotes } = entered
  const usual = usePrice(requestServiceCharges, { accountType: source?.accountType, currency }, (charges) => charges, {
    skip: isQrPayment || isVelmora(beneficiary),
    known: quotes.serviceCharges,
  })
  const quick = usePrice(
    checkPaymentEligibility,
    getPaymentEligibilityRequestBody(entered),
    // Taken from another currency it moves with the exchange rate, which keeps nobody from paying.
    (verdicts) => source?.currency === 'AED' && verdicts[serviceType]?.qrDetails?.charge,
    { skip: !isQrPayment, known: quotes.paymentEligibilityResponse },
  )
  const transfer: Transfer = {
    ...entered,
    quotes: { ...quotes, serviceCharges: usual.response },
    verdict: isQrPayment ? quick.response?.[serviceType] : entered.verdict,
  }
  return {
    transfer,
    check: (order: () => unknown) => usual.check(() => quick.check(order)),
    checking: usual.checking || quick.checking,
    notice: usual.notice || quick.notice,
  }
}
