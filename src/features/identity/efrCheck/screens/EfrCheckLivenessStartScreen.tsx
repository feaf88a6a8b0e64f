import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { ROUTE_EFR_CHECK_DOC_UPLOAD_OCR, ROUTE_EFR_CHECK_LIVELINESS_START } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ClientType } from '@/core/network/clientType'
import { LivenessCapture } from '../../faceCheck/components/LivenessCapture'
import type { LivenessPayload } from '../../faceCheck/liveness'
import { reportEvent } from '../../shared/report'
import { EfrCheckErrorCodes } from '../errors'
import { tellError } from '../tellError'

const ATTEMPTS = 3

export default function EfrCheckLivenessStartScreen({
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
