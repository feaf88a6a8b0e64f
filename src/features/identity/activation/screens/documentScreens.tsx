import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsClickAction } from '@/core/analytics/types'
import {
  FileUploadPicker,
  FileUploadType,
  ListRow,
  Loaded,
  Page,
  ResultPage,
  Section,
  useFormFields,
} from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { GiftIcon } from '@/core/components/icons/drawings'
import { useUserSegment } from '@/core/components/logos/useUserSegment'
import type { LocalFile } from '@/core/files/fileTypes'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_DASHBOARD,
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT,
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA,
  ROUTE_POST_LOGIN_UPLOAD_SUCCESS,
  ROUTE_REFERRAL_AND_EARN_STACK,
} from '@/core/navigation/routeNames'
import type { RouteName, ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import type { Order } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { requiredDocuments } from '@/features/customerStatus/state'
import { THEMES } from '@/themes/segments'
import { setCustomerInfo, useOnboardingCustomerInfo } from '../../onboarding/state'
import { DocumentCaptureVerifyPanel } from '../../shared/DocumentCaptureVerifyPanel'
import { useCountryOfBirth } from '../../shared/countryOfPlace'
import {
  getPassportConfirmData,
  getVisaConfirmData,
  getWordCount,
  type OcrProperties,
  UPLOAD_DOCUMENT_TYPE,
} from '../../shared/documents'
import { repeatable } from '../../shared/handleEFRError'
import { reportScreen } from '../../shared/report'
import { NavigateToRequiredDocuments } from '../requiredDocuments'
import {
  erfOnBoardingPassportConfirm,
  erfOnBoardingVisaConfirm,
  erfOnBoardingSponsorshipDocumentsUpload,
  erfOnBoardingPassportUpload,
  erfOnBoardingVisaUpload,
} from '../state'
import '../texts'

const getEfrAccountActivationGaPayload = (document: string, step: string) => ({
  productName: 'EFRAccountActivation',
  screenName: `EFRAccountActivation_${step}_${document}`,
  pageCategory: step,
  pageSubCategory: document,
})

export function RequiredDocumentsRouterScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const status = useRead(requiredDocuments, undefined, {
    onSuccess: (owed) => navigation.replace(NavigateToRequiredDocuments(owed) ?? ROUTE_DASHBOARD),
  })
  return (
    <Page title={t('codes.oza.efrOnboarding.documents.capture_eid.account_activate')}>
      <Loaded state={status}>{() => null}</Loaded>
    </Page>
  )
}

/** What the passport's screen and the visa's have in common. */
function useDocumentStep(document: 'Passport' | 'Visa', route: RouteName, order: Order<object, unknown>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const status = useAppSelector((state) => state.dashboard.requiredDocumentReducer.response)
  const { send, waiting } = useOrder(order, {
    onError: repeatable.onError,
    onSuccess: (_, details) => {
      const next = NavigateToRequiredDocuments(status, route)
      if (next) dispatch(setCustomerInfo({ [`customer${document}Details`]: details }))
      finishJourney(next ?? ROUTE_POST_LOGIN_UPLOAD_SUCCESS)
    },
  })
  const isTeen = useUserSegment().userSegments === THEMES.OZA_PIM
  const name = document.toLowerCase()
  const verifying = getEfrAccountActivationGaPayload(document, 'VerifyDocs')
  return {
    appRefId: status?.appRefId ?? '',
    confirm: (details: object) => {
      reportClick(AnalyticsClickAction.NEXT, verifying)
      send(details)
    },
    panel: {
      title: t('codes.oza.efrOnboarding.documents.capture_eid.account_activate'),
      texts: {
        title: 'codes.oza.efrOnboarding.documents.capture_eid.account_activate',
        heading: `codes.oza.efrOnboarding.documents.capture_eid.header_info_${name}`,
        subHeading: `codes.oza.efrOnboarding.documents.capture_eid.sub_header_info_${name}`,
      },
      imageBgProps: { showImageBackground: isTeen, headerOnly: true },
      confirming: waiting,
      onUpload: () => reportClick(AnalyticsClickAction.NEXT, getEfrAccountActivationGaPayload(document, 'UploadDocs')),
      onSuccessfulOcr: () => reportScreen(verifying.screenName, verifying),
    },
  }
}

export function PostLoginPassportUploadScreen() {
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
        // A name of one word is left to the bank's staff.
        if (getWordCount(read.first_name, read.middle_name, read.last_name) === 1) confirmUnread(read)
        else setBirthPlace(read.birth_place)
      }}
      onUnread={confirmUnread}
      onConfirm={(read) => birth.settle((country) => confirm(getPassportConfirmData(read, appRefId, country)))}
    />
  )
}

export function PostLoginVisaUploadScreen() {
  const { appRefId, confirm, panel } = useDocumentStep(
    'Visa',
    ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA,
    erfOnBoardingVisaConfirm,
  )
  return (
    <DocumentCaptureVerifyPanel
      {...panel}
      documentType={UPLOAD_DOCUMENT_TYPE.VISA}
      upload={erfOnBoardingVisaUpload}
      onConfirm={(read) => confirm(getVisaConfirmData(read, appRefId))}
    />
  )
}

export function SponsorshipDocumentsUploadScreen() {
  const { t } = useTranslation()
  const { customerVisaDetails, customerPassportDetails } = useOnboardingCustomerInfo()
  const [files, setFile] = useFormFields<{ passport?: LocalFile; visa?: LocalFile }>({})
  const { send, waiting } = useOrder(erfOnBoardingSponsorshipDocumentsUpload, {
    onError: repeatable.onError,
    onSuccess: () => finishJourney(ROUTE_POST_LOGIN_UPLOAD_SUCCESS),
  })
  const { passport, visa } = files
  const submit = () =>
    passport && visa && send({ details: { ...customerVisaDetails, ...customerPassportDetails }, passport, visa })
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

export function PostLoginUploadSuccessScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const mayRefer = !useEntitlement().isActionRestricted(ActionKeys.SERVICES_REFERRAL_VIEW)
  useOnOpen(() => dispatch(setCustomerInfo({ customerPassportDetails: {}, customerVisaDetails: {} })))
  useBackKey(backToDashboard)
  return (
    <ResultPage
      title={t('codes.oza.efrOnboarding.accountOpened.success_capture_document.header')}
      text={t('codes.oza.efrOnboarding.accountOpened.success_capture_document.info_post_login')}
      action={{
        label: t('codes.oza.efrOnboarding.accountOpened.success_capture_document.button'),
        onPress: backToDashboard,
      }}
      secondary={
        mayRefer && {
          label: t('codes.oza.efrOnboarding.accountOpened.refer_button'),
          onPress: () => finishJourney(ROUTE_REFERRAL_AND_EARN_STACK),
        }
      }
    >
      {mayRefer && (
        <Section title={t('codes.oza.efrOnboarding.accountOpened.refer')} gap="none">
          <ListRow
            icon={<GiftIcon />}
            title={t('codes.oza.efrOnboarding.accountOpened.refer_header')}
            text={t('codes.oza.efrOnboarding.accountOpened.refer_info')}
          />
        </Section>
      )}
    </ResultPage>
  )
}
