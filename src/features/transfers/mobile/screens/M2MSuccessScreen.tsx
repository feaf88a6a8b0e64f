import { useTranslation } from 'react-i18next'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import '@/core/journey/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_M2M_GENERATION_TRANSACTION_LIST,
  type ROUTE_M2M_REQUEST_GENERATION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { shareMessage } from '@/core/platform/share'
import { getM2mRequestShareMsg } from '../share'

export default function M2MSuccessScreen({ route }: ScreenProps<typeof ROUTE_M2M_REQUEST_GENERATION_SUCCESS>) {
  const { t } = useTranslation()
  const { order, summary } = route.params
  return (
    <ReceiptPage
      title={t('moneyTransfer.m2m.generating.sent')}
      text={order.validity ? t('moneyTransfer.m2m.generating.waits') : undefined}
      reference={order.transactionId}
      summary={summary}
      secondary={{ label: t('journey.result.share'), onPress: () => shareMessage(getM2mRequestShareMsg(order)) }}
      onDone={() => finishJourney(ROUTE_M2M_GENERATION_TRANSACTION_LIST)}
    />
  )
}
