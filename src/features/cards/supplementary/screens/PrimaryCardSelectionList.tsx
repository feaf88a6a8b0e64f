import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION,
  ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CardChoice } from '../../shared/CardItems'
import { getEligibleSuppCards } from '../state'

export default function PrimaryCardSelectionList({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.suppOnboarding')
  const eligible = useRead(getEligibleSuppCards, undefined, {
    onSuccess: ({ hasOpenApplication }) =>
      hasOpenApplication && navigation.replace(ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION),
  })
  return (
    <CardChoice
      title={text('productPage.pageTitle')}
      heading={text('primaryCardSelection.heading')}
      emptyTitle={text('primaryCardSelection.none')}
      state={eligible}
      items={eligible.response?.cards ?? []}
      onChoose={(item) => navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE, { item })}
    />
  )
}
