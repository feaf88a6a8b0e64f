import { useTranslation } from 'react-i18next'
import { AnalyticsProvider } from '@/core/analytics/types'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { ResultPageProps } from '@/core/components/messages/ResultPage'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_DASHBOARD,
  type ROUTE_EFR_CHECK_ERROR_SCREEN,
  ROUTE_EFR_CHECK_IDENTITY_VERIFICATION,
  type ROUTE_EFR_CHECK_LIVELINESS_RESULT,
  type ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { IdentityAnimation } from '../../shared/IdentityAnimation'
import { reportEvent } from '../../shared/report'
import { getErrorMessage } from '../errors'
import type { CheckOptions } from '../routes'
import '../texts'

function Done({ title, text, picture, successRoute }: CheckOptions & ResultPageProps) {
  const { t } = useTranslation()
  const goOn = () => finishJourney(successRoute ?? ROUTE_DASHBOARD)
  useBackKey(goOn)
  const label = t(successRoute ? 'efrCheck.pending.success.buttonLabel' : 'efrCheck.livenessCheck.success.buttonLabel')
  return <ResultPage picture={picture} title={title} text={text} action={{ label, onPress: goOn }} />
}

export function EfrCheckLivenessResultScreen({ route }: ScreenProps<typeof ROUTE_EFR_CHECK_LIVELINESS_RESULT>) {
  const { t } = useTranslation()
  return (
    <Done
      {...route.params}
      picture={
        <IdentityAnimation name="OC_face-scanning-success" loop fallback={<StatusPicture variant="success" />} />
      }
      title={t('efrCheck.livenessCheck.success.heading')}
      text={t('efrCheck.livenessCheck.success.message')}
    />
  )
}

export function EfrCheckNonResidentDetailsScreen({ route }: ScreenProps<typeof ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS>) {
  const { t } = useTranslation()
  return (
    <Done
      {...route.params}
      title={t('efrCheck.nonResidentDetails.header')}
      text={t('efrCheck.nonResidentDetails.info')}
    />
  )
}

export function EfrCheckErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_EFR_CHECK_ERROR_SCREEN>) {
  const { t } = useTranslation()
  const { group, stop, fromFace } = getErrorMessage(route.params.errorCode)
  const retry = () => (fromFace ? navigation.navigate(ROUTE_EFR_CHECK_IDENTITY_VERIFICATION) : navigation.goBack())
  useOnOpen(() =>
    reportEvent('EFRCheckError', { productName: 'EFRCheck', screenName: 'EFRCheck_Error_View' }, [
      AnalyticsProvider.GA,
    ]),
  )
  useBackKey(stop ? backToDashboard : retry)
  const home = { label: t('efrCheck.livenessCheck.success.buttonLabel'), onPress: backToDashboard }
  return (
    <ResultPage
      picture={
        <IdentityAnimation
          name="OC_face-scanning-negative"
          fallback={<StatusPicture variant={stop ? 'error' : 'warning'} />}
        />
      }
      title={t(`efrCheck.livenessCheck.errors.${group}.errorMessage`)}
      text={t(`efrCheck.livenessCheck.errors.${group}.errorDetails`)}
      action={stop ? home : { label: t('kit.tryAgain'), onPress: retry }}
      secondary={!stop && home}
    />
  )
}
