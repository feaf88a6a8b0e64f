import { Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_ONBOARDING_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TNCViewer } from '@/core/terms/TNCViewer'

export default function CardOnboardingTNC({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_TNC>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.tncPage')
  return (
    <Page title={text('pageTitle')} isTextOnly>
      <TNCViewer isLoaderRequired tncType={route.params.tncKey} />
    </Page>
  )
}
