import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT_UPLOAD } from '@/core/navigation/routeNames'
import { UploadImageType } from '@/core/utils/documents'
import { Capture } from '../../documents/components/Capture'
import { useClaimStep } from '../useClaimStep'

export default function MotorClaimPoliceReportUploadScreen() {
  const { claim, frame, save, upload, waiting, isSent } = useClaimStep(
    ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT_UPLOAD,
  )
  const type = UploadImageType.POLICE_REPORT
  return (
    <Capture
      isSent={isSent}
      frame={frame}
      section="codes.insuranceOnboarding.documentation.policeReport"
      type={type}
      about={claim.policyNumber}
      loading={waiting}
      onNext={(sides) => (sides.frontDocument ? upload(type, sides) : save())}
    />
  )
}
