import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { recognitionForm } from '@/core/documents/recognitionForm'
import type { LocalFile } from '@/core/files/fileTypes'
import type { Multipart } from '@/core/files/multipart'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_KYC_EID_UPLOAD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { UploadIdType } from '@/core/utils/documents'
import { getOCRDocumentKey } from '@/features/profile/docVault/kinds'
import { tellUploadError } from '../../shared/tellUploadError'
import { documentKinds } from '../documentKinds'
import { ocrDocUpload } from '../state'
import { useKycStep } from '../useKycStep'

export default function UploadKycId({ navigation, route }: ScreenProps<typeof ROUTE_KYC_EID_UPLOAD>) {
  const { kind } = route.params
  const { profile, about, progress } = useKycStep(kind)
  const { uploadType, review } = documentKinds[kind]
  const { send, waiting } = useLazyRead(ocrDocUpload, { onError: tellUploadError })
  const read = async (_: Multipart, front?: LocalFile, back?: LocalFile) => {
    const form = recognitionForm(getOCRDocumentKey(uploadType).submitValue, front, back, {
      visaSponsorDoc: kind === uploadType ? undefined : true,
    })
    const outcome = await send({ form, profileId: profile.id })
    if (!outcome.ok) return
    navigation.navigate(review, { kind, ocrData: outcome.response, photos: [front?.uri, back?.uri].join() })
  }
  return (
    <DocumentUploadView
      progress={progress}
      onExit={backToDashboard}
      textConfig={{ title: `codes.kyc.documents.${kind}`, heading: `codes.kyc.uploadDocument.${kind}` }}
      uploadType={uploadType === 'EIDA' ? UploadIdType.DOUBLE_SIDED : UploadIdType.SINGLE}
      holder={about}
      loading={waiting}
      next={read}
    />
  )
}
