import { FromToConnector, InfoMessageRow, ResultPage, Section, Text } from '@/core/components'
import { CashIcon, WalletIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { useFeedback } from '@/core/feedback/useFeedback'
import {
  ROUTE_LOANS_CONFIRMATION,
  ROUTE_LOANS_GENERIC_SUCCESS,
  ROUTE_LOANS_OZA_CONFIRMATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { isOzaApp } from '@/core/utils/segments'
import { ActionCard } from '../../components/pieces'
import { useExit } from '../../journey'
import { DISCLAIMER_TYPE } from '../../loansEnums'
import { calculateLoan } from '../../offer/calculateLoan'
import { useDisclaimer } from '../../offer/disclaimer'
import type { Offer } from '../../offer/types'
import { type LoanKeyIn, useLoanTranslation } from '../../useLoanTranslation'
import { LoanResult } from '../LoanResult'

const OZA_FEEDBACK = 'loanOzaOnboardingSuccess'
const feedbackOfThisApp = () => (isOzaApp() ? OZA_FEEDBACK : 'loanOnboardingSuccess')

export function GenericSuccess({ route }: ScreenProps<typeof ROUTE_LOANS_GENERIC_SUCCESS>) {
  const lt = useLoanTranslation()
  const exit = useExit()
  const { showFeedback = false, ...texts } = route.params
  useFeedback(showFeedback && feedbackOfThisApp())
  return <LoanResult {...texts} action={{ label: lt('actions.close'), onPress: exit }} />
}

export function OzaConfirmation({ route }: ScreenProps<typeof ROUTE_LOANS_OZA_CONFIRMATION>) {
  const lt = useLoanTranslation()
  const exit = useExit()
  const { loanAmount = '', currentAccount = '' } = route.params.data ?? {}
  const of = (key: LoanKeyIn<'confirmationScreen.nonUaefts'>) => lt(`confirmationScreen.nonUaefts.${key}`)
  useFeedback(OZA_FEEDBACK)
  return (
    <ResultPage
      title={of('title')}
      text={of('description')}
      action={{ label: lt('actions.backToDashBoard'), onPress: exit }}
    >
      <FromToConnector
        arrowStyle="solid"
        from={<ActionCard icon={<CashIcon />} title={`AED ${loanAmount}`} text={of('creditedAmount')} />}
        to={<ActionCard icon={<WalletIcon />} title={`${of('accountNumber')} | ${currentAccount}`} />}
      />
      <InfoMessageRow infoMessage={of('note')} />
    </ResultPage>
  )
}

export function LoanConfirmation({ route, offer }: ScreenProps<typeof ROUTE_LOANS_CONFIRMATION> & { offer: Offer }) {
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
