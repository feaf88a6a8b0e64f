import { useDispatch } from 'react-redux'
import { TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { chassisRule } from '../../documents/papers'
import { setDocumentsData } from '../../documents/state'
import { Step } from '../../shared/components/Step'
import { filled } from '../../shared/fieldRules'
import { useMotorJourney, useQuotedFrame } from '../useMotorJourney'

export default function MotorReceiptInputScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.documentation')
  const dispatch = useDispatch()
  const { quote, car } = useMotorJourney()
  const frame = useQuotedFrame(0.85, quote?.quoteId)
  const form = useForm(
    { engineNumber: '', chassisNo: '' },
    { engineNumber: filled, chassisNo: [filled, chassisRule] },
    { keeps: car },
  )
  const next = form.submit((invoice) => {
    dispatch(setDocumentsData({ invoice }))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT)
  })
  return (
    <Step frame={frame} heading={w('paymentReceipt.inputHeading')} intro={w('editDescription')} onNext={next}>
      <TextField label={w('fields.engineNumber')} format="reference" {...form.text('engineNumber')} />
      <TextField label={w('fields.chassisNo')} format="code" {...form.text('chassisNo')} />
    </Step>
  )
}
