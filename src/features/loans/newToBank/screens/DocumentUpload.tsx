import { ListPage, ListRow } from '@/core/components'
import { CheckIcon, UploadIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOANS_NTB_DOC_TEMPLATE, ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { documentNameOf } from '../documentNameOf'
import { getDataLayerNameforDocuments, optionalDocuments } from '../progress'
import { getDocumentList, type LoanDocument } from '../state'

const isOptional = ({ documentType }: LoanDocument) => optionalDocuments.includes(documentType)

export default function DocumentUpload({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const listed = useRead(getDocumentList)
  const sent = useAppSelector(({ loans }) => loans.personalLoanJourney.documentUpload.sentFiles)
  const documents = {
    ...listed,
    response: listed.response?.map((one) => ({ ...one, ...sent[one.documentType] })) ?? null,
  }
  const isDone = documents.response?.every((one) => one.fileName || isOptional(one))
  // A removed document has an undefined entry. The list contains it until it is refetched.
  const isRemoving = listed.loading && Object.values(sent).includes(undefined)
  const stateOf = (one: LoanDocument) => (one.fileName ? 'uploaded' : isOptional(one) ? 'optional' : 'needed')
  return (
    <ListPage
      title={lt('uploadDocuments.screenTitle')}
      state={documents}
      empty={{ title: lt('uploadDocuments.none') }}
      action={{
        label: lt('actions.continue'),
        disabled: !isDone || isRemoving,
        onPress: () => finishJourney(ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS),
      }}
      row={(documentObj, index) => (
        <ListRow
          icon={documentObj.fileName ? <CheckIcon /> : <UploadIcon />}
          title={documentNameOf(lt, documentObj)}
          text={lt(`uploadDocuments.${stateOf(documentObj)}`)}
          analyticsId={getDataLayerNameforDocuments(documentObj.documentType)}
          onPress={() => navigation.navigate(ROUTE_LOANS_NTB_DOC_TEMPLATE, { documentObj, index })}
        />
      )}
    />
  )
}
