import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_MARKETPLACE_PRODUCT_FEATURES, ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Points } from '../../shared/components/pieces'
import { productFeatures } from '../products'

export default function MarketplaceProductFeaturesScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_MARKETPLACE_PRODUCT_FEATURES>) {
  const w = useTexts('codes.insuranceOnboarding')
  const { title, productType } = route.params
  const { heading, description, keyCoverages } = productFeatures(productType)
  return (
    <Page
      title={title}
      heading={heading}
      intro={description}
      action={{ label: w('next'), onPress: () => navigation.navigate(ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE, { title }) }}
    >
      <Points points={keyCoverages} />
    </Page>
  )
}
