import { MotorPayment } from '../../motor/components/MotorPayment'
import { buildPolicyRequest, purchaseType } from '../../motor/quoting'
import type { MotorQuote } from '../../motor/state'
import { useMotorJourney } from '../../motor/useMotorJourney'
import { leaveToPortfolio } from '../../shared/components/Step'

export default function MotorRenewPaymentScreen() {
  const { documents, values, isSimplified = false } = useMotorJourney()
  const emirate = { id: documents.vrData?.place_of_issue_code, description: documents.vrData?.place_of_issue }
  const requestOf = (quote: MotorQuote, startDate: Date) => ({
    ...buildPolicyRequest(
      { ...quote, purchaseType: purchaseType.RENEW },
      startDate,
      documents,
      isSimplified ? undefined : { fullName: values.fullName, emirate },
    ),
    isSimplifiedJourney: isSimplified,
  })
  return <MotorPayment leave={leaveToPortfolio} requestOf={requestOf} />
}
