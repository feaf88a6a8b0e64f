import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Sheet, successFloatingMessage, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN,
  ROUTE_PIMPARENT_NOTIFICATIONS_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { OzaPimNotificationStatus } from '../../../shared/constants'
import { ozaPimActionChallenges } from '../../state'
import { getJourneyTypeBasedOnNotificationType } from '../../transfer/journeys'
import { SourceAccountPicker, usePimTransferOptions, useTeenTransfer } from '../../transfer/paying'

/** A finished task or a request for money. Approving pays the child, and rejecting asks for confirmation. */
export default function PimParentChallengeActionScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN>) {
  const { child, id, type, amount, name, description, comment } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const texts =
    type === OzaPimNotificationStatus.TASK
      ? 'codes.oza.pim.parent.approval.TASK'
      : 'codes.oza.pim.parent.approval.MONEYREQUEST'
  const text = useTexts(texts, { name: child.title })
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const options = usePimTransferOptions()
  const form = useForm({ source: '' }, { source: () => options.problemFor(amount) }, { keeps: false })
  const transfer = useTeenTransfer(child, options)
  const rejection = useOrder(ozaPimActionChallenges, {
    onSuccess: () => {
      successFloatingMessage(dispatch, text('rejected'))
      finishJourney()
    },
    // The decision may have been made on another phone, which the list shows.
    onError: (_, { tell }) => {
      finishJourney()
      tell()
    },
    lost: {
      navTo: ROUTE_PIMPARENT_NOTIFICATIONS_LIST,
      navData: child,
      btnText: t('codes.oza.pim.parent.dashboard.notifications'),
    },
  })

  const approve = form.submit(() =>
    transfer.pay(getJourneyTypeBasedOnNotificationType(type), amount, { id, status: 'APPROVED' }),
  )
  const reject = () => rejection.send({ urlType: type, teenCif: child.customerCif, id, status: 'REJECTED' })
  const rows =
    type === OzaPimNotificationStatus.TASK
      ? [
          { label: t('codes.oza.pim.parent.tasks.newTask.step3.field1'), value: name, note: description },
          { label: t('codes.oza.pim.parent.tasks.taskAction.comments', { name: child.title }), value: comment },
        ]
      : [{ label: t('codes.oza.pim.parent.approval.reason'), value: description }]
  return (
    <ReviewPage
      title={text('header')}
      summary={{
        caption: text('caption'),
        amount,
        currency: 'AED',
        rows: [...rows, { label: t('lable.to'), value: child.title, note: child.accountNo }],
      }}
      action={{
        label: text('approve'),
        onPress: approve,
        loading: transfer.waiting,
        disabled: options.listing.loading,
      }}
      secondary={{
        label: t('codes.oza.pim.parent.approval.reject'),
        onPress: () => setIsSheetOpen(true),
      }}
    >
      <SourceAccountPicker options={options} field={form.choice('source')} amount={amount} />
      <Sheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        title={text('rejectTitle')}
        text={text('rejectText')}
        secondary={{ label: t('common.cancel'), onPress: () => setIsSheetOpen(false) }}
        action={{ label: t('codes.oza.pim.parent.approval.reject'), onPress: reject, loading: rejection.waiting }}
      />
    </ReviewPage>
  )
}
