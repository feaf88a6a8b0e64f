import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Loader, Page, ResultPage } from '@/core/components'
import { UnheardPage } from '@/core/components/messages/UnheardPage'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_DOCUMENT_UPLOAD_SUCCESS,
  ROUTE_DOCUMENTS,
  type ROUTE_REVIEW_DOCUMENT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { selectSession } from '@/core/session/sessionActions'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { countryInWords } from '@/core/utils/countries'
import { DocVaultTabs, UploadImageType } from '@/core/utils/documents'
import { documentNumber, isString } from '@/core/utils/texts'
import { dayText, genderText, getOCRDocumentKey, reviewOCRDataStructure, withFallbackText } from '../kinds'
import { submitDocument, uploadForOCR } from '../state'

function valueText(key: string, value?: string) {
  if (key.endsWith('_date')) return dayText(value)
  return key === 'nationality' ? countryInWords(value) : documentNumber(value)
}

export default function ReviewDocumentScreen({ navigation, route }: ScreenProps<typeof ROUTE_REVIEW_DOCUMENT>) {
  const { documentKey, form, jointHolderId } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const document = t(getOCRDocumentKey(documentKey).displayValue)
  const { response: read, error, retry } = useRead(uploadForOCR, { form, jointHolderId })

  const showSuccess = () => {
    // Journeys that require a passport look for it in the session.
    if (documentKey === UploadImageType.PASSPORT && !jointHolderId)
      dispatch(selectSession({ passport: read?.passport_number || document }))
    finishJourney(ROUTE_DOCUMENT_UPLOAD_SUCCESS, {
      info: {
        variant: 'success',
        closing: true,
        heading: t('docVault.uploadSuccess.title'),
        subHeading: t('docVault.uploadSuccess.text', { document }),
        btnText: t('docVault.uploadSuccess.backToDocuments'),
        navTo: ROUTE_DOCUMENTS,
        navData: { selectedTab: jointHolderId && DocVaultTabs.JOINT, showSuccessBanner: document },
        btnText1: t('docVault.uploadSuccess.backToDashboard'),
        onBtn1Press: backToDashboard,
      },
    })
  }
  const { send, waiting } = useOrder(submitDocument, {
    onSuccess: showSuccess,
    lost: { navTo: ROUTE_DOCUMENTS, btnText: t('docVault.uploadSuccess.backToDocuments') },
  })

  const title = t('docVault.reviewOCRData.header')
  if (error?.isUnheard) return <UnheardPage onRetry={retry} />
  if (error)
    return (
      <ResultPage
        variant="warning"
        title={t('docVault.uploadError.title')}
        text={isString(error.errorDetails) ? error.errorDetails : t('docVault.uploadError.text')}
        action={{ label: t('docVault.uploadError.back'), onPress: navigation.goBack }}
      />
    )
  if (!read)
    return (
      <Page title={title}>
        <Loader caption={t('docVault.reviewOCRData.loading')} text={t('docVault.reviewOCRData.loadingText')} />
      </Page>
    )
  const field = (name: string) => read[name] ?? undefined
  return (
    <Page
      title={title}
      heading={t('docVault.reviewOCRData.title')}
      intro={t('docVault.reviewOCRData.subTitle', { documentType: document })}
      action={{
        label: t('docVault.uploadDocument.submitBtnLabel'),
        onPress: () => send({ ocrDocument: read, editedDocument: read, jointHolderId }),
        disabled: Object.keys(read).length === 0,
        loading: waiting,
      }}
    >
      <OcrDataReviewCard
        picture={field('user_pic') ?? field('photo')}
        name={field('name_front')}
        gender={genderText(field('gender'), t)}
        otherData={reviewOCRDataStructure(documentKey).map(({ label, valueKey }) => ({
          label: t(label, { defaultValue: '' }),
          value: withFallbackText(valueText(valueKey, field(valueKey)), t),
        }))}
      />
    </Page>
  )
}
