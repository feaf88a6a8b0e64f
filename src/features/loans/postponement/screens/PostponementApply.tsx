import { useDispatch } from 'react-redux'
import { errorFloatingMessage, InfoMessageRow, rules, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_POSTPONEMENT_APPLY,
  ROUTE_LOANS_POSTPONEMENT_SUCCESS,
  ROUTE_LOANS_POSTPONEMENT_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getFormattedDate } from '@/core/utils/dates'
import { refusalText } from '../../shared/journey'
import { executePostponement } from '../state'
import { usePostponement } from '../usePostponement'

export default function PostponementApply({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_APPLY>) {
  const { accountNumber, answer } = route.params
  const dispatch = useDispatch()
  const { lt, of } = usePostponement()
  const { newDueDate, applicationFees } = answer
  const form = useForm({ agreed: false }, { agreed: rules.required(lt('loanDetail.agreeFirst')) })
  const { send, waiting } = useOrder(executePostponement, {
    onSuccess: () => finishJourney(ROUTE_LOANS_POSTPONEMENT_SUCCESS, { answer }),
    onError: (error) => errorFloatingMessage(dispatch, `${of('apply.refused')} ${refusalText(lt, error)}`, true),
  })
  const terms = () => navigation.navigate(ROUTE_LOANS_POSTPONEMENT_TNC, { onAgree: () => form.set('agreed', true) })
  const rows = [
    { label: of('verification.currentDueTitle'), value: getFormattedDate(answer.previousDueDate) },
    { label: of('verification.newInstallmentTitle'), value: getFormattedDate(newDueDate), strong: true },
    { label: of('verification.repayAccount'), value: answer.primaryAccount },
  ]
  return (
    <ReviewPage
      title={of('verification.header')}
      summary={{ amount: applicationFees, currency: 'AED', caption: `${of('apply.fee1')} ${of('apply.fee2')}`, rows }}
      footer={<ConsentLine {...form.choice('agreed')} text={of('apply.consent')} links={{ terms }} />}
      action={{
        label: of('apply.postpone'),
        onPress: form.submit(() => send({ accountNumber, newDueDate, applicationFees })),
        loading: waiting,
      }}
    >
      <InfoMessageRow infoMessage={of('apply.note')} />
    </ReviewPage>
  )
}
