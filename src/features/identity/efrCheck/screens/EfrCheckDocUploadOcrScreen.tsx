import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { ROUTE_EFR_CHECK_DOC_UPLOAD_OCR, ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { getOCRDocumentKey } from '@/features/profile/docVault/kinds'
import { tellUploadError } from '../../shared/tellUploadError'
import { docUploadOcr } from '../state'

export default function EfrCheckDocUploadOcrScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_EFR_CHECK_DOC_UPLOAD_OCR>) {
  const { send, waiting } = useLazyRead(docUploadOcr, {
    onSuccess: ({ data }) =>
      navigation.navigate(ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW, {
        ...route.params,
        idNumber: data?.identity_number ?? '',
      }),
    onError: tellUploadError,
  })
  const textConfig = {
    title: 'efrCheck.livenessCheck.docUpload.title',
    heading: 'efrCheck.livenessCheck.docUpload.heading',
    ocrDocumentType: getOCRDocumentKey('EIDA'),
  }
  return <DocumentUploadView progress={0.75} textConfig={textConfig} loading={waiting} next={(form) => send(form)} />
}
