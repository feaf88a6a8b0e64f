import { useTranslation } from 'react-i18next'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_LIMIT_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import '../../flow/texts'
import { ErrorView } from '../../flow/components/errorViews'
import { getErrorScreenConfig } from '../errorScreenConfig'

/**
 * Shows which limit stopped a payment. It covers the filled form, so that the customer can go back and reduce the
 * amount.
 */
export default function TransferLimitErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_LIMIT_ERROR_SCREEN>) {
  const { t } = useTranslation()
  const config = getErrorScreenConfig(t, route.params?.errorDetails?.errorCode)
  return (
    <ErrorView
      type={config?.type}
      title={config?.title ?? t('errors.somethingSeemsWrong')}
      message={config?.message ?? t('errors.pleaseTryAgain')}
      goBack={{ label: t('moneyTransfer.result.label.backToPayment'), onPress: () => navigation.goBack() }}
      customRouting={backToDashboard}
    />
  )
}
