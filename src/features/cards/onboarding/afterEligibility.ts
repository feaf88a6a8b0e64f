import { finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE,
  ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD,
  ROUTE_CARD_ONBOARDING_REVIEW_PAGE,
} from '@/core/navigation/routeNames'
import type { Application } from './application'
import type { Eligibility } from './state'

/** Opens the next step for the bank's decision. Without a decision the application continues to the review. */
export function afterEligibility(application: Application, checkEligibility: Eligibility) {
  const { status, creditLimit, nextBestCards = [] } = checkEligibility
  application.onChecked?.()
  if (nextBestCards.length) navigate(ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD, { ...application, nextBestCards })
  else if (status === 'DECLINED') finishJourney(ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE, { checkEligibility })
  else navigate(ROUTE_CARD_ONBOARDING_REVIEW_PAGE, { ...application, creditLimit })
}
