import { useTranslation } from 'react-i18next'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useOrder } from '@/core/state/useOrder'
import { STANDING_INSTRUCTION } from '@/features/transfers/shared/vocabulary'
import { pocketMoney } from '../../state'
import { tellRefusal } from '../paying'
import { getFrequencyPayload } from '../pocketMoneyRules'
import { scheduleSummaryOf } from '../scheduleSummaryOf'

export default function PocketMoneyReviewScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW>) {
  const { financialTxnNumber, beneId, ...order } = route.params
  const { t } = useTranslation()
  const hasList = !useEntitlement().isActionRestricted(ActionKeys.GMONEY_TRANSFER_VIEW)
  const { send, waiting } = useOrder(pocketMoney, {
    onSuccess: (receipt) => finishJourney(ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS, { ...receipt, ...order }),
    onError: tellRefusal('schedulePocketMoney.review'),
    lost: hasList
      ? {
          subHeading: t('codes.oza.pim.parent.schedulePocketMoney.review.lost'),
          btnText: t('codes.oza.pim.parent.schedulePocketMoney.review.lostButton'),
          navTo: NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
          navData: { orderType: STANDING_INSTRUCTION },
        }
      : undefined,
  })
  const schedule = () =>
    send({
      teenCif: order.child.customerCif,
      beneId,
      finTxnNo: financialTxnNumber,
      fromAccount: order.fromAccountDetails.accountNumber,
      amount: order.amountToTransfer,
      frequency: getFrequencyPayload(order.frequency),
      startDate: order.startDate,
      endDate: order.endDate,
    })
  return (
    <ReviewPage
      summary={scheduleSummaryOf(t, order)}
      starts={order.startDate}
      action={{
        label: t('codes.oza.pim.parent.schedulePocketMoney.review.button'),
        onPress: schedule,
        loading: waiting,
      }}
    />
  )
}
