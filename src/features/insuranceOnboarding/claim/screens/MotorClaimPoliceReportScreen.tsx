import { RadioField, rules, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT } from '@/core/navigation/routeNames'
import { Step } from '../../shared/components/Step'
import { filled } from '../../shared/fieldRules'
import { faultType } from '../options'
import { useClaimStep } from '../useClaimStep'

export default function MotorClaimPoliceReportScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.reportView')
  const { claim, frameWith, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT)
  const form = useForm(
    { policeReportNumber: claim.policeReportNumber ?? '', fault: claim.fault },
    { policeReportNumber: [filled, rules.atMost(30)], fault: filled },
    { keeps: claim.policyNumber },
  )
  return (
    <Step frame={frameWith(form.values)} heading={w('heading')} onNext={form.submit(save)} loading={waiting}>
      <TextField label={w('number')} {...form.text('policeReportNumber')} />
      <RadioField label={w('fault')} options={faultType(w)} {...form.choice('fault')} />
    </Step>
  )
}
