import { ResultPage } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_LOANS_POSTPONEMENT_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { DueDate, useBackToLoan } from '../components/DueDate'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function PostponementSuccess({ route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_SUCCESS>) {
  const { answer } = route.params
  const lt = useLoanTranslation()
  const back = useBackToLoan()
  return (
    <ResultPage title={lt('postPonement.verification.successInsufficientTitle')} action={back}>
      <DueDate
        title={lt('postPonement.verification.newInstallmentTitle')}
        date={answer.newDueDate}
        caption={lt('postPonement.verification.duePostponedTitle')}
      />
      <ReviewList
        rows={[
          {
            label: `${lt('postPonement.apply.fee1')} ${lt('postPonement.apply.fee2')}`,
            value: aed(answer.applicationFees),
          },
        ]}
      />
    </ResultPage>
  )
}
