import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { resetAnalyticsError } from '@/core/analytics/analyticsActions'
import { AnalyticEventType, AnalyticsProvider } from '@/core/analytics/types'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { InfoMessageRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { backToDashboard, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import type { ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useBlockLeaving } from '@/core/navigation/leaveGuard'
import { useOnMount } from '@/core/navigation/useOnMount'
import { getErrorEventName, getPimErrorMessage } from '../errors'

export default function ChildOnboardingErrorScreen({
  route,
}: Pick<ScreenProps<typeof ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN>, 'route'>) {
  const { errorCode, lacksLogin = false, sentUsername } = route.params
  useBlockLeaving(lacksLogin)
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { fireEvents } = useAnalytics()
  const { errorMessage, errorDetails, buttonLabel, stop } = getPimErrorMessage(t, errorCode)
  useOnMount(() => {
    const eventData = { errorCode, errorDesc: errorDetails }
    fireEvents(
      [{ eventName: getErrorEventName(errorCode), eventData, providers: [AnalyticsProvider.MOENGAGE] }],
      AnalyticEventType.ERROR,
    )
    dispatch(resetAnalyticsError())
  })
  useBackKey(stop ? backToDashboard : undefined)
  return (
    <ResultPage
      variant={stop ? 'error' : 'warning'}
      title={sentUsername ? t('codes.oza.pim.etbChildOnboarding.errors.loginMayExist.title') : errorMessage}
      text={
        sentUsername
          ? t('codes.oza.pim.etbChildOnboarding.errors.loginMayExist.text', { name: sentUsername })
          : errorDetails
      }
      action={{ label: buttonLabel, onPress: stop ? backToDashboard : goBackToPreviousRoute }}
      secondary={!stop && { label: t('common.backToHome'), onPress: backToDashboard }}
    >
      {lacksLogin && !sentUsername && (
        <InfoMessageRow infoMessage={t('codes.oza.pim.etbChildOnboarding.username.later')} />
      )}
    </ResultPage>
  )
}
