import { useForm } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS } from '@/core/navigation/routeNames'
import { ContactFields, contactOf } from '../../shared/components/ContactFields'
import { Step } from '../../shared/components/Step'
import { contactRules } from '../../shared/fieldRules'
import { formatMobileNum } from '../../shared/formats'
import { useWords } from '../../shared/useWords'
import '../texts'
import { useClaimStep } from '../useClaimStep'

export default function MotorClaimCustomerDetailsScreen() {
  const w = useWords('motorClaim.customerDetails')
  const { claim, frame, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS)
  const owner = claim.ownerDetailsResponse
  const form = useForm(
    contactOf({ name: owner?.fullName, mobile: owner?.mobileNo, primaryEmail: owner?.emailAddress }),
    contactRules,
  )
  const next = form.submit(({ fullName, mobile, email }) => {
    save({ ownerDetailsResponse: { fullName, mobileNo: formatMobileNum(mobile), emailAddress: email } })
  })
  return (
    <Step frame={frame} heading={w('heading')} onNext={next} loading={waiting}>
      <ContactFields text={form.text} longestEmail={50} prefix="+971" />
      <ReviewList rows={[{ label: w('policyNumber'), value: claim.policyNumber }]} />
    </Step>
  )
}
