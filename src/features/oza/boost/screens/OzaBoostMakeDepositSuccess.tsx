import { useTranslation } from 'react-i18next'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BOOST_GROUP_HISTORY, ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { summaryOf } from '../summary'

export default function OzaBoostMakeDepositSuccess({ route }: ScreenProps<typeof ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS>) {
  const { t } = useTranslation()
  const { order, reference } = route.params
  return (
    <ReceiptPage
      title={t('codes.oza.boost.makeDeposit.success.title')}
      reference={reference}
      summary={summaryOf(t, order)}
      onDone={() => finishJourney(ROUTE_BOOST_GROUP_HISTORY, { groupCode: order.groupCode })}
    />
  )
}
