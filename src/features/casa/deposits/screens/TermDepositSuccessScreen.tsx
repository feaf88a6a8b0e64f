import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_DEPOSITS_TERM_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import '../texts'
import { useSavedDeposit } from '../useSavedDeposit'

export default function TermDepositSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_TERM_SUCCESS>) {
  const text = useTexts('codes.casa.deposits.termDeposit.successScreen')
  const { form, isFixed, selectDepositText } = useSavedDeposit()
  return (
    <ReceiptPage
      title={text(isFixed ? 'successFixedDeposit' : 'successUnFixedDeposit')}
      reference={route.params.transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    >
      <AccountSlab
        itemTitle={selectDepositText}
        accountNumber={route.params.accountNo}
        balance={form.dealAmount}
        currency={form.dealCurrency}
      />
    </ReceiptPage>
  )
}
