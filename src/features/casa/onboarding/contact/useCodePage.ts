import { useTranslation } from 'react-i18next'
import { ROUTE_CASA_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { getErrorInfo } from '../errors/getCommonError'
import { useStep } from '../useStep'

export function useCodePage(screenName: string, onOpen: Parameters<typeof useStep>[2]) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { logAnalyticEvents } = useStep('OTP', screenName, onOpen)
  return {
    logAnalyticEvents,
    title: t('codes.casa.onboarding.contactInfo.heading'),
    exits: {
      onLeave: () => navigation.goBack(),
      onStopped: (errorCode: string) =>
        navigation.replace(ROUTE_CASA_ONBOARDING_ERROR, getErrorInfo(t, errorCode, 'OTP')),
    },
  }
}
