/*
 * Takes the customer through the identity document: the upload, a review of what was read from it,
 * and a page for a reading that failed. The three screens meet in the `documentUpload` state,
 * where the review finds its response and the failure page its error. The failure page and the
 * review's back action return to the upload with a new `restartedAt`, which makes it start over.
 * The kind of document decides how many pictures are sent, which fields are reviewed and which
 * texts are used.
 */
import { useTranslation } from 'react-i18next'
import { LogoLoader, ResultPage, Section, Text } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { multipart } from '@/core/files/multipart'
import {
  ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD,
  ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE,
  ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT,
  ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT,
} from '@/core/navigation/routeNames'
import type { Navigation, ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getCountryName } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { UploadIdType, UploadImageType } from '@/core/utils/documents'
import { Step } from '../components/Step'
import {
  useApplicationStep,
  useAskToRepeat,
  useDocumentKind,
  useEquitiesTexts,
  useLocalEquities,
  useStoredIdDocuments,
} from '../hooks'
import { PERFORM_OCR_ERROR_CODES } from '../localEquitiesConstants'
import { getBannerMsgs, getStringDataToDisplay, ocrFields } from '../localEquitiesFormHelpers'
import { getOCRDocumentKey, reviewOCRDataStructure } from '@/features/profile/docVault/kinds'
import { documentUpload } from '../state'
import type { OcrResult } from '../types'
import '../texts'

/** Back to the upload, which starts again from what the bank holds. */
const restartUpload = (navigation: Navigation) =>
  navigation.popTo(ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD, { restartedAt: Date.now() })

/**
 * The timestamp serves as the key: when it changes, React drops the old `Upload` and mounts a new
 * one with empty local state. Without the key, returning here would show the earlier pictures and
 * skip the fresh start. On a first visit the key is simply undefined and stays so between renders.
 */
export const LocalEquitiesDocumentUploadScreen = ({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD>) => (
  <Upload key={route.params?.restartedAt} navigation={navigation} />
)

function Upload({ navigation }: ScreenProps) {
  const kind = useDocumentKind()
  const exit = useApplicationStep()
  const { fileFront, fileBack, loading } = useStoredIdDocuments(kind)
  const { send, waiting } = useOrder(documentUpload, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_REVIEW_DOCUMENT),
    // An `error` status opens the failure page, which explains itself from the stored error code.
    // Any other status goes to `tell`, with no navigation from here.
    onError: ({ status }, { tell }) =>
      status === 'error' ? navigation.navigate(ROUTE_LOCAL_EQUITIES_DOCUMENTUPLOAD_FAILURE) : tell(),
    onLost: useAskToRepeat(),
  })
  // This return has to stay below the hooks, so that they run in the same order in every render.
  // Holding the view back also means that it mounts with the stored files, if any, already in
  // `initFront` and `initBack`.
  if (loading) return <LogoLoader />
  // EIDA asks for two sides and sends them as `eidaFront` and `eidaBack`. Any other kind is single
  // sided and sends the front alone, as `passport`.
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

/**
 * Turns one field of the reading into display text and falls back to the raw value. A nationality
 * without a known country name shows its code as read, a field whose name starts with `dateOf` is
 * formatted as a date, and other fields pass through unchanged. A missing value stays falsy, which
 * the review relies on to filter out its row.
 */
function shown(reading: OcrResult, field: keyof OcrResult) {
  const value = reading[field]
  if (field === 'nationality') return (value && getCountryName(value)) || value
  return (field.startsWith('dateOf') && getFormattedDate(value)) || value
}

export function LocalEquitiesReviewDocumentScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useEquitiesTexts('uploadDocument')
  const kind = useDocumentKind()
  // While there is no response the card is left out and the button is disabled.
  const reading = useLocalEquities().documentUpload.response
  // The two ways back differ. `onBack` restarts the upload under a new key, while the secondary
  // button's plain `goBack` leaves the key alone, so the screen beneath keeps its state.
  return (
    <Step
      title={t('docVault.reviewOCRData.header')}
      progress={0.25}
      onBack={() => restartUpload(navigation)}
      heading={t('docVault.reviewOCRData.title')}
      intro={t('docVault.reviewOCRData.subTitle', { documentType: t(getOCRDocumentKey(kind).displayValue) })}
      secondary={{ label: text('reuploadEID'), onPress: () => navigation.goBack() }}
      action={{
        label: t('docVault.uploadDocument.submitBtnLabel'),
        // Nothing is sent at this point: the reading was stored when the upload succeeded, and the
        // button only moves on.
        onPress: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_SELECT_ACCOUNT),
        disabled: !reading,
      }}
    >
      {reading && (
        <OcrDataReviewCard
          hidePictureSlot
          picture={reading.user_pic ?? reading.photo}
          name={reading.engFullName}
          gender={reading.gender && text(`gender.${reading.gender}`, { defaultValue: reading.gender })}
          otherData={reviewOCRDataStructure(kind, ocrFields)
            .map(({ label, valueKey }) => ({ label: t(label, { defaultValue: '' }), value: shown(reading, valueKey) }))
            .filter(({ value }) => value)}
        />
      )}
    </Step>
  )
}

export function LocalEquitiesUploadFailureScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useEquitiesTexts('postOcErrorCodes')
  const kind = useDocumentKind()
  const exit = useApplicationStep()
  const code = useLocalEquities().documentUpload.error?.errorCode ?? ''
  const isEid = kind === UploadImageType.EIDA
  // Builds the text key from the kind: `submitBtn` for EIDA, `submitBtnPassport` for anything
  // else. A new key therefore needs both variants in the texts.
  const forKind = (key: 'title' | 'errorDescription' | 'submitBtn') => text(isEid ? key : `${key}Passport`)
  return (
    <ResultPage
      variant="error"
      header={<PageHeader title={forKind('title')} progress={0.2} {...exit} />}
      title={t(getBannerMsgs(code, kind))}
      text={forKind('errorDescription')}
      action={{ label: forKind('submitBtn'), onPress: () => restartUpload(navigation) }}
    >
      {isEid && code === PERFORM_OCR_ERROR_CODES.EXTRACT_DOCUMENT_DATA_FAILED && (
        <Section title={text('errorListTitle')}>
          <Text grey heighted>
            {text('errorList')}
          </Text>
        </Section>
      )}
    </ResultPage>
  )
}
