import { PdfPage } from '@/core/documents/PdfPage'
import { useTexts } from '@/core/i18n/useTexts'
import type { ROUTE_IPO_SUBSCRIPTION_VIEW_PDF } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function IpoPdfViewScreen({ navigation, route }: ScreenProps<typeof ROUTE_IPO_SUBSCRIPTION_VIEW_PDF>) {
  const w = useTexts('codes.wealthOnboarding.ipoSubscription')
  const { filePath, pageTitle } = route.params
  return (
    <PdfPage title={pageTitle} url={filePath} action={{ label: w('cta.gotIt'), onPress: () => navigation.goBack() }} />
  )
}
