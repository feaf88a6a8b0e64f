import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { PageHeaderProps, PageProps } from '@/core/components/layouts/Page'
import { type CaptureTexts, DocumentUploadView } from '@/core/documents/DocumentUploadView'
import type { Multipart } from '@/core/files/multipart'
import type { FreeRoute } from '@/core/navigation/screenProps'
import type { Read } from '@/core/state/defineRequest'
import type { ApiFailure } from '@/core/state/requestState'
import { useLazyRead } from '@/core/state/useOrder'
import { UploadIdType } from '@/core/utils/documents'
import { ReadingCard } from './ReadingCard'
import {
  checkDocument,
  type DocumentType,
  getCaptureORCData,
  type OcrProperties,
  type OcrResult,
  UPLOAD_DOCUMENT_TYPE,
} from './documents'
import { EFROCRAPIErrorCodes, handleL3ErrorCode, refusesDocument } from './errorCodes'
import { handleEFRError } from './handleEFRError'
import './texts'

const ATTEMPTS = 3

type Props = PageHeaderProps & {
  imageBgProps?: PageProps['imageBgProps']
  documentType: DocumentType
  upload: Read<Multipart, OcrResult>
  /** The keys of the capture's texts. */
  texts: CaptureTexts
  /** What an earlier application has read: the panel opens on its review. */
  resumed?: OcrProperties
  /** The error code for a document that can't be taken. */
  check?: typeof checkDocument
  /** Where an error that ends the journey leads. */
  nextPage?: FreeRoute
  onTake?: (side: 'front' | 'back') => void
  onUpload?: () => void
  onSuccessfulOcr?: (read: OcrProperties) => void
  /** For a document that the bank's staff can read instead, after the last attempt. */
  onUnread?: () => void
  onConfirm: (read: OcrProperties) => void
  confirming: boolean
  /** Stands under the review. */
  children?: ReactNode
}

/** Has a document photographed and read, and hands over what was read once the customer has checked it. */
export function DocumentCaptureVerifyPanel(props: Props) {
  const { documentType, upload, texts, resumed, check = checkDocument, nextPage, confirming, children, ...rest } = props
  const { onTake, onUpload, onSuccessfulOcr, onUnread, onConfirm, ...header } = rest
  const { t } = useTranslation()
  const [read, setRead] = useState(resumed && !check(resumed, documentType) ? resumed : undefined)
  const [failures, setFailures] = useState(0)
  // A new number empties the capture.
  const [capture, setCapture] = useState(0)
  const retake = () => {
    setRead(undefined)
    setCapture((before) => before + 1)
  }

  const fail = (error: ApiFailure) => {
    // Without a code no answer came: that is no attempt, and the pictures are still good.
    if (!error.errorCode) return handleEFRError(error)
    const isLast = failures + 1 >= ATTEMPTS
    setFailures(failures + 1)
    if (isLast && onUnread && !refusesDocument(error.errorCode)) return onUnread()
    const route = handleL3ErrorCode(error.errorCode) ? undefined : nextPage
    handleEFRError(error, { onDismiss: retake, route, force: isLast && documentType === UPLOAD_DOCUMENT_TYPE.EID })
  }
  const take = ({ properties }: OcrResult) => {
    // The face is checked by the number of the card.
    const lacksNumber = documentType === UPLOAD_DOCUMENT_TYPE.EID && !properties?.identity_number
    if (!properties || lacksNumber) return fail({ errorCode: EFROCRAPIErrorCodes.E_OCR_UNABLE_TO_PROCESS })
    const errorCode = check(properties, documentType)
    if (errorCode) return handleEFRError({ errorCode }, { onDismiss: retake, route: nextPage })
    setRead(properties)
    onSuccessfulOcr?.(properties)
  }
  const reading = useLazyRead(upload, { onSuccess: take, onError: fail })

  if (!read)
    return (
      <DocumentUploadView
        {...header}
        key={capture}
        textConfig={{ ...texts, ocrDocumentType: { submitValue: documentType } }}
        uploadType={documentType === UPLOAD_DOCUMENT_TYPE.EID ? UploadIdType.DOUBLE_SIDED : UploadIdType.SINGLE}
        loading={reading.waiting || confirming}
        onTake={onTake}
        next={(form) => {
          onUpload?.()
          reading.send(form)
        }}
      />
    )

  const { nameFront, userPic, ...preview } = getCaptureORCData(read, documentType)
  return (
    <Page
      {...header}
      heading={t('codes.oza.efrOnboarding.documents.preview.header')}
      intro={t('codes.oza.efrOnboarding.documents.preview.intro')}
      action={{
        label: t('codes.oza.efrOnboarding.documents.preview.confirm'),
        onPress: () => onConfirm(read),
        loading: confirming,
      }}
      secondary={{
        label: t('codes.oza.efrOnboarding.documents.preview.retake'),
        onPress: retake,
        disabled: confirming,
      }}
    >
      <ReadingCard name={nameFront} picture={userPic} {...preview} />
      {children}
    </Page>
  )
}
