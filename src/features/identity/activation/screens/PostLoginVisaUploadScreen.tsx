import { ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA } from '@/core/navigation/routeNames'
import { DocumentCaptureVerifyPanel } from '../../shared/DocumentCaptureVerifyPanel'
import { getVisaConfirmData, UPLOAD_DOCUMENT_TYPE } from '../../shared/documents'
import { erfOnBoardingVisaConfirm, erfOnBoardingVisaUpload } from '../state'
import { useDocumentStep } from '../useDocumentStep'

export default function PostLoginVisaUploadScreen() {
  const { appRefId, confirm, panel } = useDocumentStep(
    'Visa',
    ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA,
    erfOnBoardingVisaConfirm,
  )
  return (
    <DocumentCaptureVerifyPanel
      {...panel}
      documentType={UPLOAD_DOCUMENT_TYPE.VISA}
      upload={erfOnBoardingVisaUpload}
      onConfirm={(read) => confirm(getVisaConfirmData(read, appRefId))}
    />
  )
}
