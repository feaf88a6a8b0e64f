import { MotorPayment } from '../components/MotorPayment'
import { buildPolicyRequest } from '../quoting'
import type { MotorQuote } from '../state'
import { useMotorJourney } from '../useMotorJourney'

export default function MotorPaymentScreen() {
  const { documents } = useMotorJourney()
  const requestOf = (quote: MotorQuote, startDate: Date) =>
    buildPolicyRequest(quote, startDate, documents, {
      fullName: [quote.firstName, quote.lastName].filter(Boolean).join(' '),
      emirate: { id: quote.placeOfRegistration, description: quote.placeOfRegistrationDesc },
    })
  return <MotorPayment requestOf={requestOf} />
}
