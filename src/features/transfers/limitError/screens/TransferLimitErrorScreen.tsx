import { useTranslation } from 'react-i18next'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_LIMIT_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ErrorView } from '../../flow/components/errorViews'
import { getErrorScreenConfig } from '../errorScreenConfig'

/** Tells which limit has stopped a payment. What was typed lies beneath, for a smaller amount. */
export default function TransferLimitErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_LIMIT_ERROR_SCREEN>) {
  const { t } = useTranslation()
  const config = getErrorScreenConfig(t, route.params?.errorDetails?.errorCode)
  return (
    <ErrorView
      type={config?.type}
      title={config?.title ?? t('errors.somethingSeemsWrong')}
      message={config?.message ?? t('errors.pleaseTryAgain')}
      goBack={{ label: t('errors.goBack'), onPress: () => navigation.goBack() }}
      customRouting={backToDashboard}
    />
  )
}
