import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { recognitionForm } from '@/core/documents/recognitionForm'
import type { LocalFile } from '@/core/files/fileTypes'
import type { Multipart } from '@/core/files/multipart'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_KYC_EID_UPLOAD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useAsk } from '@/core/state/useOrder'
import { UploadIdType } from '@/core/utils/documents'
import { getOCRDocumentKey } from '@/features/profile/docVault/kinds'
import { tellUploadError } from '../../shared/tellUploadError'
import { documentKinds } from '../documentKinds'
import { ocrDocUpload, setKycDocuments } from '../state'
import { useKycStep } from '../useKycStep'

export default function UploadKycId({ navigation, route }: ScreenProps<typeof ROUTE_KYC_EID_UPLOAD>) {
  const { kind } = route.params
  const dispatch = useDispatch()
  const { profile, progress } = useKycStep(kind)
  const { uploadType, review } = documentKinds[kind]
  const [taken] = useState(useAppSelector((state) => state.kyc.documents[kind]))
  const { send, waiting } = useAsk(ocrDocUpload, {
    onSuccess: (ocrData) => navigation.navigate(review, { kind, ocrData }),
    onError: tellUploadError,
  })
  const read = (_: Multipart, front?: LocalFile, back?: LocalFile) => {
    dispatch(setKycDocuments({ [kind]: { front, back } }))
    const form = recognitionForm(getOCRDocumentKey(uploadType).submitValue, front, back, {
      visaSponsorDoc: kind === uploadType ? undefined : true,
    })
    send({ form, profileId: profile.id })
  }
  return (
    <DocumentUploadView
      progress={progress}
      onExit={backToDashboard}
      textConfig={{ title: `codes.kyc.documents.${kind}`, heading: `codes.kyc.uploadDocument.${kind}` }}
      uploadType={uploadType === 'EIDA' ? UploadIdType.DOUBLE_SIDED : UploadIdType.SINGLE}
      initFront={taken?.front}
      initBack={taken?.back}
      loading={waiting}
      next={read}
    />
  )
}
