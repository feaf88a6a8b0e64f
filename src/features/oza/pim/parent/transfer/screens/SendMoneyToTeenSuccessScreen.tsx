import { useTranslation } from 'react-i18next'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { summaryOf } from '../paying'

export default function SendMoneyToTeenSuccessScreen({
  route: { params },
}: ScreenProps<typeof ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS>) {
  const { t } = useTranslation()
  return (
    <ReceiptPage
      title={t(`codes.oza.pim.parent.sendMoneyToTeen.success.${params.journeyType}`, { name: params.child.title })}
      reference={params.transactionRefNo}
      summary={summaryOf(params)}
      onDone={() => finishJourney()}
    />
  )
}
