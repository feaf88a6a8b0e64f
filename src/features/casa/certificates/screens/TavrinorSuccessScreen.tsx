import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_TAVRINOR_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function TavrinorSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_TAVRINOR_SUCCESS>) {
  const { isEncashJourney, summary, transactionRefNo } = route.params
  const text = useTexts(isEncashJourney ? 'codes.casa.tavrinor.encashment' : 'codes.casa.tavrinor.bookcertificate')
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
