import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { type ROUTE_DOCUMENT_UPLOAD, ROUTE_REVIEW_DOCUMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { UploadIdType, UploadImageType } from '@/core/utils/documents'
import { getStringDataToDisplay } from '../kinds'

export default function DocumentUploadScreen({ navigation, route }: ScreenProps<typeof ROUTE_DOCUMENT_UPLOAD>) {
  const { uploadType = UploadImageType.EIDA, jointHolderId } = route.params
  return (
    <DocumentUploadView
      textConfig={getStringDataToDisplay(uploadType)}
      uploadType={uploadType === UploadImageType.EIDA ? UploadIdType.DOUBLE_SIDED : UploadIdType.SINGLE}
      next={(form) => navigation.navigate(ROUTE_REVIEW_DOCUMENT, { documentKey: uploadType, form, jointHolderId })}
    />
  )
}
