import { useTranslation } from 'react-i18next'
import { FileUploadPicker, FileUploadType, Page, useFormFields } from '@/core/components'
import type { LocalFile } from '@/core/files/fileTypes'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_POST_LOGIN_UPLOAD_SUCCESS } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useOnboardingCustomerInfo } from '../../onboarding/state'
import { repeatable } from '../../shared/handleEFRError'
import { erfOnBoardingSponsorshipDocumentsUpload } from '../state'

export default function SponsorshipDocumentsUploadScreen() {
  const { t } = useTranslation()
  const { customerVisaDetails, customerPassportDetails } = useOnboardingCustomerInfo()
  // The details are empty if the customer's own documents were sent on an earlier visit.
  const appRefId = useAppSelector((state) => state.dashboard.requiredDocumentReducer.response?.appRefId)
  const [files, setFile] = useFormFields<{ passport?: LocalFile; visa?: LocalFile }>({}, { keeps: false })
  const { send, waiting } = useOrder(erfOnBoardingSponsorshipDocumentsUpload, {
    onError: repeatable.onError,
    onSuccess: () => finishJourney(ROUTE_POST_LOGIN_UPLOAD_SUCCESS),
  })
  const { passport, visa } = files
  const details = { appRefId, ...customerVisaDetails, ...customerPassportDetails }
  const submit = () => passport && visa && send({ details, passport, visa })
  return (
    <Page
      title={t('codes.oza.efrOnboarding.documents.sponsor.toolbar')}
      heading={t('codes.oza.efrOnboarding.documents.sponsor.header')}
      action={{
        label: t('codes.oza.efrOnboarding.documents.sponsor.buttonLabel'),
        onPress: submit,
        disabled: !passport || !visa,
        loading: waiting,
      }}
    >
      {(['passport', 'visa'] as const).map((name) => (
        <FileUploadPicker
          key={name}
          type={FileUploadType.IMAGE}
          title={t(`codes.oza.efrOnboarding.documents.sponsor.${name}.title`)}
          previewTitle={t(`codes.oza.efrOnboarding.documents.sponsor.${name}.title`)}
          subtitle={t(`codes.oza.efrOnboarding.documents.sponsor.${name}.subtitle`)}
          compressionProps={{ maxWidth: 1024, maxHeight: 1024, quality: 95 }}
          onSelect={(file) => setFile(name, file)}
          onRemove={() => setFile(name, undefined)}
        />
      ))}
    </Page>
  )
}
