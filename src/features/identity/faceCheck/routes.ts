import * as names from '@/core/navigation/routeNames'
import type { CheckedRoute } from '@/core/navigation/screenProps'
import { journey, screen } from '@/core/navigation/screens'

type Ending = { successRoute?: CheckedRoute; successScreenTexts?: { message?: string } }
export type LivenessReport =
  | 'LivenessSDKSuccess'
  | 'LivenessCheckError'
  | 'LivenessCheck_Sdk_Error'
  | 'ConfirmIdentitySuccess'
  | 'ConfirmIdentity_Hard_Stop'
  | 'ConfirmIdentity_Soft_Stop'
type FaceCheck = Ending & {
  /** Called with the result of each attempt. */
  onReport?: (event: LivenessReport) => void
  /** The person whose face is checked. */
  person: { eid: string; cardNumber: string; nameOnPassport: string }
}

/** The face check of a new customer: an applicant, or a customer's child. */
export const livenessRoutes = journey('always', () => import('./EfrLivenessCheckStack'), {
  [names.ROUTE_LIVENESS_CHECK_STACK]: names.ROUTE_LIVENESS_CHECK_LANDING,
  [names.ROUTE_LIVENESS_CHECK_LANDING]: screen<FaceCheck>(),
  [names.ROUTE_LIVENESS_CHECK_START]: screen<FaceCheck>(),
  [names.ROUTE_LIVENESS_CHECK_RESULT]: screen<Ending>(),
})
