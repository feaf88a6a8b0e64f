import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT, ROUTE_CASA_DEPOSITS_AMEND_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function AmendDepositResultScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_AMEND_SUCCESS>) {
  const text = useTexts('codes.casa.deposits.amendDeposit.screen3')
  const { error, transactionRefNo } = route.params
  if (error)
    return (
      <ReceiptPage
        variant="error"
        title={text('somethingWentWrong')}
        text={text('errorDesc')}
        doneLabel={text('tryAgain')}
        onDone={() => navigation.navigate(ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT)}
        onBack={backToDashboard}
        secondary={{ label: text('backDeposits'), onPress: backToDashboard }}
      />
    )
  return (
    <ReceiptPage
      title={text('depositHasBeenAmended')}
      text={text('successDesc')}
      reference={transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('backDeposits')}
      onDone={backToDashboard}
    />
  )
}
