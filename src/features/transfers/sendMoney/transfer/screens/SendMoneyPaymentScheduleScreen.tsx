import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PaymentScheduleRow } from '../components/PaymentScheduleRow'
import { useTransferOf } from '../useTransfer'

export default function SendMoneyPaymentScheduleScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const transfer = useTransferOf()()
  return (
    <Page title={t('sendMoney.title')} action={{ label: t('sendMoney.confirm'), onPress: () => navigation.goBack() }}>
      <PaymentScheduleRow transfer={transfer} />
    </Page>
  )
}
