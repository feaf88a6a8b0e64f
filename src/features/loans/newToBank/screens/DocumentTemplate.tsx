import { useEffect, useState } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { FileUploadPicker, FileUploadType, Page, type PickedFile, ProgressBar, Text } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { ROUTE_LOANS_NTB_DOC_TEMPLATE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCapture } from '../../shared/journey'
import { ActionCard } from '../../shared/pieces'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { documentNameOf } from '../documentNameOf'
import { formatBytes } from '../progress'
import { docDelete, docUpload, LOAN_UPLOAD_PROGRESS } from '../state'

const MAX_SIZE = 5 * 1024 * 1024

export default function DocumentTemplate({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_NTB_DOC_TEMPLATE>) {
  const lt = useLoanTranslation()
  const { documentObj, index } = route.params
  const { documentType, fileName, fileSize = 0 } = documentObj
  const [docFile, setDocFile] = useState<PickedFile>()
  const [sent, setSent] = useState(0)
  const uploading = useCapture(docUpload, () => navigation.goBack())
  const deleting = useCapture(docDelete, () =>
    navigation.setParams({ documentObj: { ...documentObj, fileName: undefined } }),
  )
  useEffect(() => {
    const listening = DeviceEventEmitter.addListener(LOAN_UPLOAD_PROGRESS, setSent)
    return () => listening.remove()
  }, [])

  const action = fileName
    ? {
        label: lt('uploadDocuments.remove'),
        onPress: () => deleting.send({ index, documentType }),
        loading: deleting.waiting,
      }
    : {
        label: lt('uploadDocuments.upload'),
        onPress: () => docFile && uploading.send({ documentObj, docFile }),
        disabled: !docFile,
        loading: uploading.waiting,
      }
  return (
    <Page
      title={lt('uploadDocuments.screenTitle')}
      heading={documentNameOf(lt, documentObj)}
      intro={lt('uploadDocuments.hint')}
      action={action}
    >
      {fileName ? (
        <ActionCard icon={<DocumentIcon />} title={fileName} text={formatBytes(fileSize)} />
      ) : (
        <FileUploadPicker
          type={FileUploadType.IMAGEANDPDF}
          title={lt('uploadDocuments.choose')}
          subtitle={lt('uploadDocuments.formats')}
          maxSize={MAX_SIZE}
          compressionProps={{}}
          onSelect={setDocFile}
          onRemove={() => setDocFile(undefined)}
        />
      )}
      {uploading.waiting && <ProgressBar progress={sent / 100} aria-label={lt('uploadDocuments.upload')} />}
      {uploading.waiting && <Text grey align="center">{`${sent}%`}</Text>}
    </Page>
  )
}
