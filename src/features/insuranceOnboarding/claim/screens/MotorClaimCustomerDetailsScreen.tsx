import { useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS } from '@/core/navigation/routeNames'
import { ContactFields, contactOf } from '../../shared/components/ContactFields'
import { Step } from '../../shared/components/Step'
import { contactRules } from '../../shared/fieldRules'
import { formatMobileNum } from '../../shared/formats'
import { useClaimStep } from '../useClaimStep'

export default function MotorClaimCustomerDetailsScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.customerDetails')
  const { claim, frameWith, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS)
  const owner = claim.ownerDetailsResponse
  const contact = contactOf({ name: owner?.fullName, mobile: owner?.mobileNo, primaryEmail: owner?.emailAddress })
  const form = useForm(contact, contactRules(contact, 50), { keeps: claim.policyNumber })
  const { fullName, mobile, email } = form.values
  const changes = { ownerDetailsResponse: { fullName, mobileNo: formatMobileNum(mobile), emailAddress: email } }
  return (
    <Step
      // Invalid input, e.g. half a number, isn't saved on leaving.
      frame={frameWith(form.isValid ? changes : {})}
      heading={w('heading')}
      onNext={form.submit(() => save(changes))}
      loading={waiting}
    >
      <ContactFields text={form.text} />
      <ReviewList rows={[{ label: w('policyNumber'), value: claim.policyNumber }]} />
    </Step>
  )
}
