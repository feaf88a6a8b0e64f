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
  /** The text keys of the capture. */
  texts: CaptureTexts
  /** The document data of an earlier application. With it the panel starts with the review. */
  resumed?: OcrProperties
  /** Returns the error code for a document that can't be accepted. */
  check?: typeof checkDocument
  /** The route that opens after an error that ends the journey. */
  nextPage?: FreeRoute
  onTake?: (side: 'front' | 'back') => void
  onUpload?: () => void
  onSuccessfulOcr?: (read: OcrProperties) => void
  /** Called after the last failed attempt. For documents that bank staff can read instead. */
  onUnread?: () => void
  onConfirm: (read: OcrProperties) => void
  confirming: boolean
  /** Shown below the review. */
  children?: ReactNode
}

/** Captures and reads a document, lets the customer check the result, and passes it to `onConfirm`. */
export function DocumentCaptureVerifyPanel(props: Props) {
  const { documentType, upload, texts, resumed, check = checkDocument, nextPage, confirming, children, ...rest } = props
  const { onTake, onUpload, onSuccessfulOcr, onUnread, onConfirm, ...header } = rest
  const { t } = useTranslation()
  const [read, setRead] = useState(resumed?.identity_number && !check(resumed, documentType) ? resumed : undefined)
  const [failures, setFailures] = useState(0)
  // A new key resets the capture.
  const [capture, setCapture] = useState(0)
  const retake = () => {
    setRead(undefined)
    setCapture((before) => before + 1)
  }

  const fail = (error: ApiFailure) => {
    // Without a code there was no response. That doesn't count as an attempt, and the photos can be sent again.
    if (!error.errorCode) return handleEFRError(error)
    const isLast = failures + 1 >= ATTEMPTS
    setFailures(failures + 1)
    if (isLast && onUnread && !refusesDocument(error.errorCode)) return onUnread()
    const route = handleL3ErrorCode(error.errorCode) ? undefined : nextPage
    handleEFRError(error, { onDismiss: retake, route, force: isLast && documentType === UPLOAD_DOCUMENT_TYPE.EID })
  }
  const accept = ({ properties }: OcrResult) => {
    // The face check needs the card's number.
    const lacksNumber = documentType === UPLOAD_DOCUMENT_TYPE.EID && !properties?.identity_number
    if (!properties || lacksNumber) return fail({ errorCode: EFROCRAPIErrorCodes.E_OCR_UNABLE_TO_PROCESS })
    const errorCode = check(properties, documentType)
    if (errorCode) return handleEFRError({ errorCode }, { onDismiss: retake, route: nextPage })
    setRead(properties)
    onSuccessfulOcr?.(properties)
  }
  const reading = useLazyRead(upload, { onSuccess: accept, onError: fail })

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
