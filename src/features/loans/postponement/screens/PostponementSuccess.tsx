import { ResultPage } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_LOANS_POSTPONEMENT_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { DueDate, useBackToLoan } from '../components/DueDate'
import { usePostponement } from '../usePostponement'

export default function PostponementSuccess({ route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_SUCCESS>) {
  const { answer } = route.params
  const { of } = usePostponement()
  const back = useBackToLoan()
  return (
    <ResultPage title={of('verification.successInsufficientTitle')} action={back}>
      <DueDate
        title={of('verification.newInstallmentTitle')}
        date={answer.newDueDate}
        caption={of('verification.duePostponedTitle')}
      />
      <ReviewList rows={[{ label: `${of('apply.fee1')} ${of('apply.fee2')}`, value: aed(answer.applicationFees) }]} />
    </ResultPage>
  )
}
