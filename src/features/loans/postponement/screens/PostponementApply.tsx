import { useDispatch } from 'react-redux'
import { errorFloatingMessage, InfoMessageRow, rules, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_POSTPONEMENT_APPLY,
  ROUTE_LOANS_POSTPONEMENT_SUCCESS,
  ROUTE_LOANS_POSTPONEMENT_TNC,
  ROUTE_LOANS_POSTPONEMENT_VERIFICATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getFormattedDate } from '@/core/utils/dates'
import { refusalText } from '../../shared/journey'
import { executePostponement } from '../state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function PostponementApply({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_APPLY>) {
  const { accountNumber, answer } = route.params
  const dispatch = useDispatch()
  const lt = useLoanTranslation()
  const { newDueDate, applicationFees } = answer
  const form = useForm({ agreed: false }, { agreed: rules.required(lt('loanDetail.agreeFirst')) }, { keeps: false })
  const { send, waiting } = useOrder(executePostponement, {
    onSuccess: () => finishJourney(ROUTE_LOANS_POSTPONEMENT_SUCCESS, { answer }),
    onError: (error) => {
      errorFloatingMessage(dispatch, `${lt('postPonement.apply.refused')} ${refusalText(lt, error)}`, true)
      // The same terms would be refused again, so new ones are fetched.
      navigation.replace(ROUTE_LOANS_POSTPONEMENT_VERIFICATION, { productDetails: { loanAccNo: accountNumber } })
    },
  })
  const terms = () => navigation.navigate(ROUTE_LOANS_POSTPONEMENT_TNC, { onAgree: () => form.set('agreed', true) })
  const rows = [
    { label: lt('postPonement.verification.currentDueTitle'), value: getFormattedDate(answer.previousDueDate) },
    { label: lt('postPonement.verification.newInstallmentTitle'), value: getFormattedDate(newDueDate), strong: true },
    { label: lt('postPonement.verification.repayAccount'), value: answer.primaryAccount },
  ]
  return (
    <ReviewPage
      title={lt('postPonement.verification.header')}
      summary={{
        amount: applicationFees,
        currency: 'AED',
        caption: `${lt('postPonement.apply.fee1')} ${lt('postPonement.apply.fee2')}`,
        rows,
      }}
      footer={<ConsentLine {...form.choice('agreed')} text={lt('postPonement.apply.consent')} links={{ terms }} />}
      action={{
        label: lt('postPonement.apply.postpone'),
        onPress: form.submit(() => send({ accountNumber, newDueDate, applicationFees })),
        loading: waiting,
      }}
    >
      <InfoMessageRow infoMessage={lt('postPonement.apply.note')} />
    </ReviewPage>
  )
}
