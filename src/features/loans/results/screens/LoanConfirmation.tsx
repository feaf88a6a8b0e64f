import { ResultPage, Section, Text } from '@/core/components'
import { useFeedback } from '@/core/feedback/useFeedback'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_LOANS_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { useLoanExit } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { feedbackOfThisApp } from '../feedback'

export default function LoanConfirmation({ route }: ScreenProps<typeof ROUTE_LOANS_CONFIRMATION>) {
  const lt = useLoanTranslation()
  const exit = useLoanExit()
  const { loanNumber, accountNumber, balanceAmount, approxEMI, startDate, comments } = route.params
  useFeedback(feedbackOfThisApp())
  return (
    <ResultPage
      title={lt('confirmationScreen.nonUaefts.title')}
      text={lt('confirmationScreen.nonUaefts.description')}
      action={{ label: lt('actions.backToDashBoard'), onPress: exit }}
    >
      <ReviewList
        rows={[
          {
            label: lt('confirmationScreen.nonUaefts.creditedAmount'),
            value: aed(balanceAmount),
            note: accountNumber,
            strong: true,
          },
          { label: lt('configureLoanOffer.monthlyInstallment'), value: aed(approxEMI) },
          { label: lt('configureLoanOffer.myfirstEMIDate'), value: getFormattedDate(startDate) },
          { label: lt('confirmationScreen.loanNumber'), value: loanNumber },
        ]}
      />
      <Section title={lt('confirmationScreen.next')} gap="xs">
        {comments.map((comment) => (
          <Text key={comment} grey>
            {comment}
          </Text>
        ))}
      </Section>
    </ResultPage>
  )
}
