import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_DEPOSITS_TERM_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { depositTypes } from '../../shared/casaConstants'

export default function TermDepositSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_TERM_SUCCESS>) {
  const text = useTexts('codes.casa.deposits.termDeposit')
  const { transactionRefNo, accountNo, dealAmount, dealCurrency, depositType } = route.params
  const isFixed = depositType === depositTypes.FIXED
  return (
    <ReceiptPage
      title={text(isFixed ? 'successScreen.successFixedDeposit' : 'successScreen.successUnFixedDeposit')}
      reference={transactionRefNo}
      referenceLabel={text('successScreen.refNo')}
      doneLabel={text('successScreen.backToDashboard')}
      onDone={backToDashboard}
    >
      <AccountSlab
        itemTitle={text(isFixed ? 'screen1.fixedDeposit' : 'screen1.unFixedDeposit')}
        accountNumber={accountNo}
        balance={dealAmount}
        currency={dealCurrency}
      />
    </ReceiptPage>
  )
}
