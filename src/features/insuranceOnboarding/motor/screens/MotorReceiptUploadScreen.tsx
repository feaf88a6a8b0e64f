import { ROUTE_INSURANCE_ONBOARDING_RECEIPT_INPUT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { UploadImageType } from '@/core/utils/documents'
import { Capture } from '../../documents/components/Capture'
import { motorSaveDoc } from '../state'
import { useMotorJourney, useQuotedFrame } from '../useMotorJourney'

export default function MotorReceiptUploadScreen({ navigation }: ScreenProps) {
  const { quote, car } = useMotorJourney()
  const quoteId = quote?.quoteId
  const { send, waiting } = useOrder(motorSaveDoc, {
    onSuccess: () => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_RECEIPT_INPUT),
    onLost: showRepeatable,
  })
  return (
    <Capture
      frame={useQuotedFrame(0.8, quoteId)}
      section="codes.insuranceOnboarding.documentation.paymentReceipt"
      type={UploadImageType.VEHICLE_REGISTRATION}
      about={car}
      loading={waiting}
      onNext={(sides) => send({ ...sides, quoteId, documentType: UploadImageType.VEHICLE_REGISTRATION })}
    />
  )
}
