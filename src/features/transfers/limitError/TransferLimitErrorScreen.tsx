import { useTranslation } from 'react-i18next'
import { ContactUs, ContactUsTypes, ResultPage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_LIMIT_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getErrorScreenConfig } from './errorScreenConfig'

/** Tells which limit has stopped a payment. What was typed lies beneath, for a smaller amount. */
export default function TransferLimitErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_LIMIT_ERROR_SCREEN>) {
  const { t } = useTranslation()
  const config = getErrorScreenConfig(t, route.params?.errorDetails?.errorCode)
  return (
    <ResultPage
      variant="warning"
      title={config?.title ?? t('errors.somethingSeemsWrong')}
      text={config?.message ?? t('errors.pleaseTryAgain')}
      secondary={{ label: t('errors.goBack'), onPress: () => navigation.goBack() }}
      action={{ label: t('lable.backToDashBoard'), onPress: backToDashboard }}
    >
      {config && <ContactUs type={ContactUsTypes.SEGMENTED} />}
    </ResultPage>
  )
}
