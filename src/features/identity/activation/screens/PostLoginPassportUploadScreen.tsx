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
  // Bank staff handle names of only one word.
  const needsStaff = ({ first_name, middle_name, last_name }: OcrProperties) =>
    getWordCount(first_name, middle_name, last_name) === 1
  const confirmUnread = (read: OcrProperties = {}) => confirm(getPassportConfirmData(read, appRefId, '', true))
  return (
    <DocumentCaptureVerifyPanel
      {...panel}
      documentType={UPLOAD_DOCUMENT_TYPE.PASSPORT}
      upload={erfOnBoardingPassportUpload}
      confirming={panel.confirming || birth.loading}
      onSuccessfulOcr={(read) => {
        panel.onSuccessfulOcr()
        if (needsStaff(read)) confirmUnread(read)
        else setBirthPlace(read.birth_place)
      }}
      onUnread={confirmUnread}
      onConfirm={(read) =>
        needsStaff(read)
          ? confirmUnread(read)
          : birth.settle((country) => confirm(getPassportConfirmData(read, appRefId, country)))
      }
    />
  )
}
