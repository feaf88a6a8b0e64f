import { useEffect, useState } from 'react'
import { DeviceEventEmitter } from 'react-native'
import {
  FileUploadPicker,
  FileUploadType,
  ListPage,
  ListRow,
  Page,
  type PickedFile,
  ProgressBar,
  ResultPage,
  Text,
} from '@/core/components'
import { CheckIcon, DocumentIcon, LockIcon, UploadIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_CREATE_USERNAME,
  ROUTE_LOANS_NTB_DOC_TEMPLATE,
  ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { ActionCard } from '../../components/pieces'
import { useCapture } from '../../journey'
import { type LoanText, useLoanTranslation } from '../../useLoanTranslation'
import { formatBytes, getDataLayerNameforDocuments, optionalDocuments } from '../progress'
import { LOAN_UPLOAD_PROGRESS, type LoanDocument, docDelete, docUpload, getDocumentList } from '../state'

const MAX_SIZE = 5 * 1024 * 1024

const isOptional = ({ documentType }: LoanDocument) => optionalDocuments.includes(documentType)
/** The pages of a document share its name. */
const nameOf = (lt: LoanText, { documentType }: LoanDocument) => {
  const [, kind = documentType, page] = /^(.*)_(\d)$/.exec(documentType) ?? []
  return lt(`uploadDocuments.names.${kind}`, { page, defaultValue: documentType })
}

export function DocumentUpload({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const listed = useRead(getDocumentList)
  const sent = useAppSelector(({ loans }) => loans.personalLoanJourney.documentUpload.sentFiles)
  const documents = {
    ...listed,
    response: listed.response?.map((one) => ({ ...sent[one.documentType], ...one })) ?? null,
  }
  const isDone = documents.response?.every((one) => one.fileName || isOptional(one))
  const stateOf = (one: LoanDocument) => (one.fileName ? 'uploaded' : isOptional(one) ? 'optional' : 'needed')
  return (
    <ListPage
      title={lt('uploadDocuments.screenTitle')}
      state={documents}
      empty={{ title: lt('uploadDocuments.none') }}
      action={{
        label: lt('actions.continue'),
        disabled: !isDone,
        onPress: () => finishJourney(ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS),
      }}
      row={(documentObj, index) => (
        <ListRow
          icon={documentObj.fileName ? <CheckIcon /> : <UploadIcon />}
          title={nameOf(lt, documentObj)}
          text={lt(`uploadDocuments.${stateOf(documentObj)}`)}
          analyticsId={getDataLayerNameforDocuments(documentObj.documentType)}
          onPress={() => navigation.navigate(ROUTE_LOANS_NTB_DOC_TEMPLATE, { documentObj, index })}
        />
      )}
    />
  )
}

export function DocumentTemplate({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_NTB_DOC_TEMPLATE>) {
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
      heading={nameOf(lt, documentObj)}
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

export function DocumentUploadSuccess({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const label = lt('actions.createCredentials')
  return (
    <ResultPage
      header={<PageHeader title={lt('uploadDocuments.success.screenTitle')} onBack={false} />}
      title={lt('uploadDocuments.success.title')}
      text={lt('uploadDocuments.success.description')}
      action={{ label, onPress: () => navigation.navigate(ROUTE_LOANS_CREATE_USERNAME) }}
    >
      <ActionCard icon={<LockIcon />} title={label} text={lt('uploadDocuments.success.signIn')} />
    </ResultPage>
  )
}
