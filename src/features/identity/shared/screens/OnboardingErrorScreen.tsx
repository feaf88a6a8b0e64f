import { getFormattedButtonName } from '@/core/analytics/eventNames'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsProvider } from '@/core/analytics/types'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { CustomerCareRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import type { ROUTE_ONBOARDING_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { isLoggedIn } from '@/core/network/tokens'
import { getMoengageErrorEventName, getPostLoginMoengageErrorEventName } from '../errorCodes'
import { reportEvent } from '../report'

const postLogin = { productName: 'EFRPostLogin', screenName: 'EFRPostLogin_Error_View' }

export default function OnboardingErrorScreen({ route }: ScreenProps<typeof ROUTE_ONBOARDING_ERROR_SCREEN>) {
  const { headerLabel, infoLabel, buttonLabel, warning, l3error, errorResponse, onPress, secondary } = route.params
  const { fireMoengageEvent } = useEfrAnalytics()
  useOnMount(() => {
    const code = errorResponse?.errorCode ?? ''
    if (!isLoggedIn()) return fireMoengageEvent(getMoengageErrorEventName(code))
    reportEvent('EFRPostLoginError', postLogin, [AnalyticsProvider.GA])
    fireMoengageEvent(getPostLoginMoengageErrorEventName(code))
  })
  const goOn = () => {
    if (isLoggedIn()) reportClick(getFormattedButtonName(buttonLabel), postLogin)
    onPress()
  }
  useBackKey(onPress)
  return (
    <ResultPage
      variant={warning ? 'warning' : 'error'}
      title={headerLabel}
      text={infoLabel}
      action={{ label: buttonLabel, onPress: goOn }}
      secondary={secondary}
    >
      {(l3error || (!warning && !isLoggedIn())) && <CustomerCareRow />}
    </ResultPage>
  )
}
