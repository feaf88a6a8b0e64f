import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { clearAccountSummary } from '@/core/state/commonState'

export default function ClosureSuccess({ route }: ScreenProps<typeof ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS>) {
  const text = useTexts('codes.casa.accountClosure.screen5')
  const dispatch = useDispatch()
  const { transactionRefNo, title = '' } = route.params.accountDetails ?? {}
  const leave = () => {
    dispatch(clearAccountSummary())
    backToDashboard()
  }
  return (
    <ReceiptPage
      title={text('successMessage', { accountType: title })}
      text={text('desc')}
      reference={transactionRefNo}
      referenceLabel={text('transactionRef')}
      doneLabel={text('backToOverview')}
      onDone={leave}
    />
  )
}
