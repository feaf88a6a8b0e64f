import { ResultPage, Section, Text } from '@/core/components'
import { useFeedback } from '@/core/feedback/useFeedback'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_LOANS_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { calculateLoan } from '../../offer/calculateLoan'
import { useDisclaimer } from '../../offer/disclaimer'
import type { Offer } from '../../offer/types'
import { useExit } from '../../shared/journey'
import { DISCLAIMER_TYPE } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { feedbackOfThisApp } from '../feedback'

export default function LoanConfirmation({
  route,
  offer,
}: ScreenProps<typeof ROUTE_LOANS_CONFIRMATION> & { offer: Offer }) {
  const lt = useLoanTranslation()
  const exit = useExit()
  const { issuance, choice } = route.params
  const { approxEMI, startDate, balanceAmount } = calculateLoan(offer, choice)
  const { comments } = useDisclaimer(offer, choice.amount, DISCLAIMER_TYPE.CONFIRMATION)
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
            note: issuance.accountNumber,
            strong: true,
          },
          { label: lt('configureLoanOffer.monthlyInstallment'), value: aed(approxEMI) },
          { label: lt('configureLoanOffer.myfirstEMIDate'), value: getFormattedDate(startDate) },
          { label: lt('confirmationScreen.loanNumber'), value: issuance.loanNumber },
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
