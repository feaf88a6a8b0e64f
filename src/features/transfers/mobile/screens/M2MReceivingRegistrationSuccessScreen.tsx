import { useTranslation } from 'react-i18next'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function M2MReceivingRegistrationSuccessScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <ReceiptPage
      title={t('moneyTransfer.m2m.signInFlow.successHeader')}
      text={t('moneyTransfer.m2m.signInFlow.successSubHeader')}
      doneLabel={t('moneyTransfer.m2m.signInFlow.done')}
      onDone={() => navigation.navigate(ROUTE_NEW_OR_EXISTING_USER_SCREEN)}
    />
  )
}
