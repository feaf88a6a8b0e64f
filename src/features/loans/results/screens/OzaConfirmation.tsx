import { FromToConnector, InfoMessageRow, ResultPage } from '@/core/components'
import { CashIcon, WalletIcon } from '@/core/components/icons/drawings'
import { useFeedback } from '@/core/feedback/useFeedback'
import { ROUTE_LOANS_OZA_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanExit } from '../../shared/journey'
import { ActionCard } from '../../shared/pieces'
import { type LoanKeyIn, useLoanTranslation } from '../../shared/useLoanTranslation'
import { OZA_FEEDBACK } from '../feedback'

export default function OzaConfirmation({ route }: ScreenProps<typeof ROUTE_LOANS_OZA_CONFIRMATION>) {
  const lt = useLoanTranslation()
  const exit = useLoanExit()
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
        from={<ActionCard icon={<CashIcon />} title={`AED\u00a0${loanAmount}`} text={of('creditedAmount')} />}
        to={<ActionCard icon={<WalletIcon />} title={`${of('accountNumber')} | ${currentAccount}`} />}
      />
      <InfoMessageRow infoMessage={of('note')} />
    </ResultPage>
  )
}
