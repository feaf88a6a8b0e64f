import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { useConsents } from '../../shared/consents'
import { RenderDepositTAndC } from '../../shared/termsLinks'
import { useSavedDeposit } from '../useSavedDeposit'

export default function ChooseDebitAccountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.deposits.termDeposit.screen2')
  const { dealAmount, dealCurrency } = useSavedDeposit().form
  const { account: debit, isLow, chooser: debitChooser } = useAccountChoice({ dealCurrency, needs: dealAmount })
  const { account: payout, chooser: payoutChooser } = useAccountChoice({ dealCurrency, name: 'payout' })
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC })
  const goOn = () => {
    if (!debit) return
    const { accountNo: secondAccountNo, branch: secondAccountBranch } = payout ?? debit
    navigation.navigate(ROUTE_CASA_DEPOSITS_TERM_IN_CONCLUSION, {
      firstAccountNo: debit.accountNo,
      firstAccountBranch: debit.branch,
      secondAccountNo,
      secondAccountBranch,
    })
  }
  return (
    <Page
      title={text('heading')}
      progress={2 / 3}
      footer={boxes}
      action={{ label: text('next'), onPress: goOn, disabled: !isGiven || !debit || isLow }}
    >
      <AccountSelectWithModal {...debitChooser} headingText={text('chooseDepitAccount')} />
      <AccountSelectWithModal {...payoutChooser} value={payout ?? debit} headingText={text('transferTo')} />
    </Page>
  )
}
