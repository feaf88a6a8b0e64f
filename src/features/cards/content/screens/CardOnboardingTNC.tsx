import { Page } from '@/core/components'
import type { ROUTE_CARD_ONBOARDING_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

export default function CardOnboardingTNC({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_TNC>) {
  const text = useCardTexts('cardOnboarding.tncPage')
  return (
    <Page title={text('pageTitle')} isTextOnly>
      <TNCViewer isLoaderRequired tncType={route.params.tncKey} />
    </Page>
  )
}
