import { Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_CARD_ONBOARDING_EDIT_EMPLOYMENT_DETAILS,
  type ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useEmploymentRows } from '../useEmploymentRows'

export default function EmploymentDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.newEmployment')
  return (
    <Page
      title={text('title')}
      heading={text('stillRight')}
      secondary={{
        label: text('change'),
        onPress: () => navigation.navigate(ROUTE_CARD_ONBOARDING_EDIT_EMPLOYMENT_DETAILS, route.params),
      }}
      action={{ label: text('keep'), onPress: () => navigation.goBack() }}
    >
      <ReviewList rows={useEmploymentRows(route.params)} />
    </Page>
  )
}
