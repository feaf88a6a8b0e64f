import { useTranslation } from 'react-i18next'
import { AnalyticsProvider } from '@/core/analytics/types'
import { ContactUs, ContactUsTypes, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { backToDashboard } from '@/core/navigation/navigationService'
import { type ROUTE_EFR_CHECK_ERROR_SCREEN, ROUTE_EFR_CHECK_IDENTITY_VERIFICATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { IdentityAnimation } from '../../shared/IdentityAnimation'
import { reportEvent } from '../../shared/report'
import { getErrorMessage } from '../errors'

export default function EfrCheckErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_EFR_CHECK_ERROR_SCREEN>) {
  const { t } = useTranslation()
  const { texts, stop, fromFace } = getErrorMessage(route.params.errorCode)
  const retry = () => (fromFace ? navigation.navigate(ROUTE_EFR_CHECK_IDENTITY_VERIFICATION) : navigation.goBack())
  useOnMount(() =>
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
      title={t(`${texts}.errorMessage`)}
      text={t(`${texts}.errorDetails`)}
      action={stop ? home : { label: t('common.tryAgain'), onPress: retry }}
      secondary={!stop && home}
    >
      {texts === 'efrCheck.livenessCheck.errors.genericError' && (
        <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
      )}
    </ResultPage>
  )
}
