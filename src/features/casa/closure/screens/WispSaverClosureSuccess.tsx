import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function WispSaverClosureSuccess({ route }: ScreenProps<typeof ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS>) {
  const text = useTexts('codes.casa.closeWispSaver.screen3')
  return (
    <ReceiptPage
      title={text('successMessage')}
      text={text('moreSuccessDetails')}
      summary={route.params.summary}
      reference={route.params.accountDetails?.transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('buttonLabel')}
      onDone={backToDashboard}
    />
  )
}
