import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ROUTE_SEND_MONEY_MAIN_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransferAmountSection } from '../components/TransferAmountSection'
import { useQuotedTransfer } from '../useTransfer'

export default function SendMoneyTransferAmountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const quoted = useQuotedTransfer()
  return (
    <Page
      title={t('sendMoney.title')}
      action={{ label: t('sendMoney.confirm'), onPress: () => navigation.navigate(ROUTE_SEND_MONEY_MAIN_SCREEN) }}
    >
      <TransferAmountSection quoted={quoted} />
    </Page>
  )
}
