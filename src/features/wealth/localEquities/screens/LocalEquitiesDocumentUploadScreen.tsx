import { LogoLoader } from '@/core/components'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { multipart } from '@/core/files/multipart'
import {
  ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD,
  ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE,
  ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { UploadIdType, UploadImageType } from '@/core/utils/documents'
import { useApplicationStep, useAskToRepeat, useDocumentKind, useStoredIdDocuments } from '../hooks'
import { getStringDataToDisplay } from '../localEquitiesFormHelpers'
import { documentUpload } from '../state'

const LocalEquitiesDocumentUploadScreen = ({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD>) => (
  <Upload key={route.params?.restartedAt} navigation={navigation} />
)

export default LocalEquitiesDocumentUploadScreen

function Upload({ navigation }: ScreenProps) {
  const kind = useDocumentKind()
  const exit = useApplicationStep()
  const { fileFront, fileBack, loading } = useStoredIdDocuments(kind)
  const { send, waiting } = useOrder(documentUpload, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT),
    onError: ({ status }, { tell }) =>
      status === 'error' ? navigation.navigate(ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE) : tell(),
    onLost: useAskToRepeat(),
  })
  if (loading) return <LogoLoader />
  const isEid = kind === UploadImageType.EIDA
  return (
    <DocumentUploadView
      {...exit}
      progress={0.25}
      textConfig={getStringDataToDisplay(kind, fileFront)}
      uploadType={isEid ? UploadIdType.DOUBLE_SIDED : UploadIdType.SINGLE}
      initFront={fileFront}
      initBack={fileBack}
      loading={waiting}
      next={(_form, front, back) => send(multipart(isEid ? { eidaFront: front, eidaBack: back } : { passport: front }))}
    />
  )
}
