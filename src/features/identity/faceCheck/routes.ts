import {
  ROUTE_LIVENESS_CHECK_LANDING,
  ROUTE_LIVENESS_CHECK_RESULT,
  ROUTE_LIVENESS_CHECK_STACK,
  ROUTE_LIVENESS_CHECK_START,
} from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import { journey, screen } from '@/core/navigation/screens'

type Ending = { successRoute?: RouteName; successScreenTexts?: { message?: string } }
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
  [ROUTE_LIVENESS_CHECK_STACK]: ROUTE_LIVENESS_CHECK_LANDING,
  [ROUTE_LIVENESS_CHECK_LANDING]: screen<FaceCheck>(),
  [ROUTE_LIVENESS_CHECK_START]: screen<FaceCheck>(),
  [ROUTE_LIVENESS_CHECK_RESULT]: screen<Ending>(),
})
