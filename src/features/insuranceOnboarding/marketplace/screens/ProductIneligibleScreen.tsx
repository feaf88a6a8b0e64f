import { ResultPage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToMarketplace } from '../backToMarketplace'

export default function ProductIneligibleScreen({ route }: ScreenProps<typeof ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE>) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <ResultPage
      variant="info"
      title={route.params.title}
      text={`${w('notEligibleProduct')} ${w('writeToUs', { address: w('assuranceMail') })}`}
      action={{ label: w('done'), onPress: backToMarketplace }}
    />
  )
}
