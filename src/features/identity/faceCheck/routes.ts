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
  /** Hears how each attempt goes. */
  onReport?: (event: LivenessReport) => void
  /** Whose face it is to be. */
  person: { eid: string; cardNumber: string; nameOnPassport: string }
}

/** The face check of somebody new: an applicant, or the child of a customer. */
export const livenessRoutes = journey('always', () => import('./EfrLivenessCheckStack'), {
  [names.ROUTE_LIVENESS_CHECK_STACK]: names.ROUTE_LIVENESS_CHECK_LANDING,
  [names.ROUTE_LIVENESS_CHECK_LANDING]: screen<FaceCheck>(),
  [names.ROUTE_LIVENESS_CHECK_START]: screen<FaceCheck>(),
  [names.ROUTE_LIVENESS_CHECK_RESULT]: screen<Ending>(),
})
