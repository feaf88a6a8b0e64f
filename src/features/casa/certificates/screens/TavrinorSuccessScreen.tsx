import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_TAVRINOR_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import '../../shared/texts'
import '../texts'
import { useErrandTexts } from '../useErrandTexts'

export default function TavrinorSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_TAVRINOR_SUCCESS>) {
  const { isEncashJourney, summary, transactionRefNo } = route.params
  const text = useErrandTexts(isEncashJourney)
  return (
    <ReceiptPage
      title={text('success')}
      summary={summary}
      reference={transactionRefNo}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    />
  )
}
