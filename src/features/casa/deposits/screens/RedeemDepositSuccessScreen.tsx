import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function RedeemDepositSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS>) {
  const text = useTexts('codes.casa.deposits.redeemDeposit.redeemSuccess')
  return (
    <ReceiptPage
      title={text('successMessage')}
      summary={route.params.summary}
      reference={route.params.transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    />
  )
}
