import { useDispatch } from 'react-redux'
import { TextField, useForm } from '@/core/components'
import {
  ROUTE_INSURANCE_ONBOARDING_DL,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT,
  ROUTE_INSURANCE_ONBOARDING_RECEIPT_INPUT,
  ROUTE_INSURANCE_ONBOARDING_RECEIPT_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_VR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { UploadImageType } from '@/core/utils/documents'
import { Step } from '../../common/components/Step'
import { filled } from '../../common/fieldRules'
import { tellAsFailed } from '../../common/tellAsFailed'
import { useWords } from '../../common/useWords'
import { Capture } from '../../documents/components/Capture'
import { chassisRule } from '../../documents/papers'
import type { PaperStep } from '../../documents/paperScreens'
import { type PaperKind, setDocumentsData } from '../../documents/state'
import { MotorPayment } from '../components/MotorPayment'
import { buildPolicyRequest, purchaseType } from '../quoting'
import { type MotorQuote, motorSaveDoc } from '../state'
import { useMotorJourney, useQuotedFrame, useQuotePaper } from '../useMotorJourney'
import '../../documents/texts'
import '../texts'

export function usePurchasePaper(kind: PaperKind): PaperStep {
  const { quote } = useMotorJourney()
  const vehicle =
    quote?.purchaseType === purchaseType.RENEW
      ? ROUTE_INSURANCE_ONBOARDING_VR
      : ROUTE_INSURANCE_ONBOARDING_RECEIPT_UPLOAD
  const next = (
    {
      eidData: ROUTE_INSURANCE_ONBOARDING_DL,
      dlData: vehicle,
      vrData: ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT,
    } as const
  )[kind]
  return { ...useQuotePaper(kind, next), registeredIn: quote?.placeOfRegistrationDesc }
}

export function MotorReceiptUploadScreen({ navigation }: ScreenProps) {
  const quoteId = useMotorJourney().quote?.quoteId
  const { send, waiting } = useOrder(motorSaveDoc, {
    onSuccess: () => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_RECEIPT_INPUT),
    onLost: tellAsFailed,
  })
  return (
    <Capture
      frame={useQuotedFrame(0.8, quoteId)}
      section="paymentReceipt"
      type={UploadImageType.VEHICLE_REGISTRATION}
      loading={waiting}
      onNext={(sides) => send({ ...sides, quoteId, documentType: UploadImageType.VEHICLE_REGISTRATION })}
    />
  )
}

export function MotorReceiptInputScreen({ navigation }: ScreenProps) {
  const w = useWords('documentation')
  const dispatch = useDispatch()
  const frame = useQuotedFrame(0.85, useMotorJourney().quote?.quoteId)
  const form = useForm({ engineNumber: '', chassisNo: '' }, { engineNumber: filled, chassisNo: [filled, chassisRule] })
  const next = form.submit((invoice) => {
    dispatch(setDocumentsData({ invoice }))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT)
  })
  return (
    <Step frame={frame} heading={w('paymentReceipt.inputHeading')} intro={w('editDescription')} onNext={next}>
      <TextField label={w('fields.engineNumber')} autoCapitalize="characters" {...form.text('engineNumber')} />
      <TextField label={w('fields.chassisNo')} autoCapitalize="characters" {...form.text('chassisNo')} />
    </Step>
  )
}

export function MotorPaymentScreen() {
  const { documents } = useMotorJourney()
  const requestOf = (quote: MotorQuote, startDate: Date) =>
    buildPolicyRequest(quote, startDate, documents, {
      fullName: [quote.firstName, quote.lastName].filter(Boolean).join(' '),
      emirate: { id: quote.placeOfRegistration, description: quote.placeOfRegistrationDesc },
    })
  return <MotorPayment requestOf={requestOf} />
}
