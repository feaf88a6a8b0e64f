import { EfrJourneyTypes } from '@/core/analytics/onboardingTypes'
import {
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT,
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_SPONSORSHIP_DOCUMENT,
  ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import type { RequiredDocuments } from '@/features/customerStatus/state'

const { POST_LOGIN, POST_LOGIN_PASSPORT, POST_LOGIN_VISA } = EfrJourneyTypes
const PASSPORT = ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT
const VISA = ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA

const ownDocuments: Record<string, FreeRoute[]> = {
  [POST_LOGIN]: [PASSPORT, VISA],
  [POST_LOGIN_PASSPORT]: [PASSPORT],
  [POST_LOGIN_VISA]: [VISA],
}

/** The screen of the first missing document, or of the one after the given screen. Undefined if there is none. */
export function NavigateToRequiredDocuments(
  status: RequiredDocuments | null,
  after?: FreeRoute,
): FreeRoute | undefined {
  const { efrJourneyFlow = POST_LOGIN, sponsorDocumentsRequired } = status ?? {}
  const missing = [...(ownDocuments[efrJourneyFlow] ?? [])]
  if (sponsorDocumentsRequired) missing.push(ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_SPONSORSHIP_DOCUMENT)
  return missing[after ? missing.indexOf(after) + 1 : 0]
}
