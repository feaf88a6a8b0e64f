import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page, rules, TextField, useForm } from '@/core/components'
import { toLatinDigits } from '@/core/components/forms/textFormats'
import { buildConfig } from '@/core/config/buildConfig'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_DASHBOARD,
  ROUTE_EFR_CHECK_DOC_UPLOAD_OCR,
  ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW,
  ROUTE_EFR_CHECK_ERROR_SCREEN,
  type ROUTE_EFR_CHECK_IDENTITY_VERIFICATION,
  ROUTE_EFR_CHECK_LIVELINESS_RESULT,
  ROUTE_EFR_CHECK_LIVELINESS_START,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ClientType } from '@/core/network/clientType'
import { useAsk, useOrder } from '@/core/state/useOrder'
import { formatEidNo } from '@/core/utils/texts'
import { getOCRDocumentKey } from '@/features/profile/docVault/kinds'
import { FaceConsentPage } from '../../faceCheck/FaceConsentPage'
import { LivenessCapture } from '../../faceCheck/LivenessCapture'
import { type LivenessPayload, setLivenessSecretKey } from '../../faceCheck/liveness'
import { IdentityAnimation } from '../../shared/IdentityAnimation'
import { reportEvent } from '../../shared/report'
import { tellUploadError } from '../../shared/tellUploadError'
import { EfrCheckErrorCodes, EfrCheckLivenessCheckCodes, getErrorMessage } from '../errors'
import { docUploadOcr, efrCheckConfirmIdentity, efrCheckSecretKey } from '../state'
import '../../faceCheck/texts'
import '../texts'

const ATTEMPTS = 3

const tellError = (errorCode?: string | null) => navigate(ROUTE_EFR_CHECK_ERROR_SCREEN, { errorCode: errorCode ?? '' })

export function EfrCheckIdentityVerificationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_EFR_CHECK_IDENTITY_VERIFICATION>) {
  const { send, waiting } = useAsk(efrCheckSecretKey, {
    onSuccess: (key) => {
      setLivenessSecretKey(key)
      navigation.navigate(ROUTE_EFR_CHECK_LIVELINESS_START, route.params)
    },
    onError: ({ errorCode }) => {
      reportEvent('EFRLivenessCheckError')
      tellError(errorCode)
    },
  })
  return (
    <FaceConsentPage
      progress={0.5}
      picture={<IdentityAnimation name="OC_face-scanning-done" />}
      loading={waiting}
      onStart={() => send()}
    />
  )
}

export function EfrCheckLivenessStartScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_EFR_CHECK_LIVELINESS_START>) {
  const { t } = useTranslation()
  const [failures, setFailures] = useState(0)
  const isFocused = useIsFocused()
  const take = (livenessPayload?: LivenessPayload) => {
    reportEvent(livenessPayload ? 'EFRLivenessSDKSuccess' : 'EFRLivenessCheck_Sdk_Error')
    if (livenessPayload)
      return navigation.replace(ROUTE_EFR_CHECK_DOC_UPLOAD_OCR, { options: route.params, livenessPayload })
    setFailures(failures + 1)
    if (failures + 1 < ATTEMPTS) tellError(EfrCheckErrorCodes.LIVENESS_CHECK_FAILED)
    else tellError(EfrCheckErrorCodes.LIVENESS_CHECK_MAX_RETRIES)
  }
  const livenessBaseURL = `${buildConfig.API_URL}/${route.params.baseUrl || 'docvault/api/v1/liveness/v2'}`
  return (
    <Page title={t('efrCheck.livenessCheck.landing.header')} progress={0.6}>
      {isFocused && <LivenessCapture service={{ livenessBaseURL, client: ClientType.VOL }} onEnd={take} />}
    </Page>
  )
}

export function EfrCheckDocUploadOcrScreen({ navigation, route }: ScreenProps<typeof ROUTE_EFR_CHECK_DOC_UPLOAD_OCR>) {
  const { send, waiting } = useAsk(docUploadOcr, {
    onSuccess: ({ data }) =>
      navigation.navigate(ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW, {
        ...route.params,
        idNumber: data?.identity_number ?? '',
      }),
    onError: tellUploadError,
  })
  const textConfig = {
    title: 'efrCheck.livenessCheck.docUpload.title',
    heading: 'efrCheck.livenessCheck.docUpload.heading',
    ocrDocumentType: getOCRDocumentKey('EIDA'),
  }
  return <DocumentUploadView progress={0.75} textConfig={textConfig} loading={waiting} next={(form) => send(form)} />
}

export function EfrCheckDocUploadOcrReviewScreen({ route }: ScreenProps<typeof ROUTE_EFR_CHECK_DOC_UPLOAD_OCR_REVIEW>) {
  const { options, livenessPayload, idNumber } = route.params
  const { t } = useTranslation()
  const form = useForm({ idNumber: formatEidNo(idNumber) }, { idNumber: rules.required() })
  const finish = () => {
    reportEvent('EFRConfirmIdentitySuccess')
    if (options.skipSuccessScreen) finishJourney(options.successRoute ?? ROUTE_DASHBOARD)
    else finishJourney(ROUTE_EFR_CHECK_LIVELINESS_RESULT, options)
  }
  const { send, waiting } = useOrder(efrCheckConfirmIdentity, {
    onSuccess: finish,
    onError: ({ errorCode }) => {
      if (errorCode === EfrCheckLivenessCheckCodes.EFR_CHECK_CONFIRM_IDENTITY_FAILED) return finish()
      reportEvent(
        getErrorMessage(errorCode ?? '').stop ? 'EFRConfirmIdentity_Hard_Stop' : 'EFRConfirmIdentity_Soft_Stop',
      )
      tellError(errorCode)
    },
  })
  const confirm = form.submit((typed) => {
    const eid = typed.idNumber.replaceAll('-', '')
    send({ emiratesIdNumber: eid, ...livenessPayload, eid })
  })
  return (
    <Page
      title={t('efrCheck.livenessCheck.docUpload.title')}
      progress={0.9}
      heading={t('efrCheck.livenessCheck.docUpload.reviewTitle')}
      action={{
        label: t('efrCheck.livenessCheck.docUpload.buttonLabel'),
        onPress: confirm,
        disabled: !form.isValid,
        loading: waiting,
      }}
    >
      <TextField
        label={t('efrCheck.livenessCheck.docUpload.idNumber')}
        keyboardType="number-pad"
        returnKeyType="done"
        {...form.text('idNumber')}
        onChangeText={(text) => form.set('idNumber', formatEidNo(toLatinDigits(text)))}
      />
    </Page>
  )
}
