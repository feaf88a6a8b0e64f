import type { ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Stopped } from '../components/outcomes'

export default function CheckEligibilityDecline({
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE>) {
  return <Stopped contact name="checkEligibilityDecline" isFinal reference={route.params.checkEligibility?.appRefId} />
}
