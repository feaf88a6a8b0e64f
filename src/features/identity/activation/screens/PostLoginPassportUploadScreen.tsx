import { useState } from 'react'
import { ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT } from '@/core/navigation/routeNames'
import { DocumentCaptureVerifyPanel } from '../../shared/DocumentCaptureVerifyPanel'
import { useCountryOfBirth } from '../../shared/countryOfPlace'
import { getPassportConfirmData, getWordCount, type OcrProperties, UPLOAD_DOCUMENT_TYPE } from '../../shared/documents'
import { erfOnBoardingPassportConfirm, erfOnBoardingPassportUpload } from '../state'
import { useDocumentStep } from '../useDocumentStep'

export default function PostLoginPassportUploadScreen() {
  const { appRefId, confirm, panel } = useDocumentStep(
    'Passport',
    ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT,
    erfOnBoardingPassportConfirm,
  )
  const [birthPlace, setBirthPlace] = useState<string>()
  const birth = useCountryOfBirth(birthPlace)
  const confirmUnread = (read: OcrProperties = {}) => confirm(getPassportConfirmData(read, appRefId, '', true))
  return (
    <DocumentCaptureVerifyPanel
      {...panel}
      documentType={UPLOAD_DOCUMENT_TYPE.PASSPORT}
      upload={erfOnBoardingPassportUpload}
      confirming={panel.confirming || birth.loading}
      onSuccessfulOcr={(read) => {
        panel.onSuccessfulOcr()
        // Bank staff handle names of only one word.
        if (getWordCount(read.first_name, read.middle_name, read.last_name) === 1) confirmUnread(read)
        else setBirthPlace(read.birth_place)
      }}
      onUnread={confirmUnread}
      onConfirm={(read) => birth.settle((country) => confirm(getPassportConfirmData(read, appRefId, country)))}
    />
  )
}
