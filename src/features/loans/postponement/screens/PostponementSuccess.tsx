import { ResultPage } from '@/core/components'
import { DueDate, useBackToLoan } from '../components/DueDate'
import { usePostponement } from '../usePostponement'

export default function PostponementSuccess() {
  const { answer, of } = usePostponement()
  const back = useBackToLoan()
  return (
    <ResultPage title={of('verification.successInsufficientTitle')} action={back}>
      <DueDate
        title={of('verification.newInstallmentTitle')}
        date={answer.newDueDate}
        caption={of('verification.duePostponedTitle')}
      />
    </ResultPage>
  )
}
