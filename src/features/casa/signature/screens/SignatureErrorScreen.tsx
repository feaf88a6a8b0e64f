/*
 * Shows a failed signature journey as an error page whose one button leads to the dashboard. The
 * journey type in the route params decides whether a sentence about the cheque book is added.
 */
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isCheckbookJourney } from '../state'
import '../texts'

type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN>

export default function SignatureErrorScreen({ route }: Props) {
  const text = useTexts('codes.oza.signatureCapture.errorScreen')
  // The leading space separates the added sentence from desc; other journeys add nothing.
  const more = isCheckbookJourney(route.params.journeyType) ? ` ${text('checkbookDesc')}` : ''
  return (
    <ResultPage
      variant="error"
      header={<PageHeader />}
      title={text('main')}
      text={text('desc') + more}
      action={{ label: text('button'), onPress: backToDashboard }}
    />
  )
}
