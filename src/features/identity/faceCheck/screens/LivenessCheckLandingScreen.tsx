import { backToDashboard } from '@/core/navigation/navigationService'
import { type ROUTE_LIVENESS_CHECK_LANDING, ROUTE_LIVENESS_CHECK_START } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FaceConsentPage } from '../components/FaceConsentPage'
import { isPostLoginEfr } from '../state'

const PROGRESS = 0.25

export default function LivenessCheckLandingScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_LIVENESS_CHECK_LANDING>) {
  // An applicant has confirmed the ID already and can't go back to that step.
  const wayOut = isPostLoginEfr() ? {} : ({ onBack: false, onExit: backToDashboard } as const)
  return (
    <FaceConsentPage
      progress={PROGRESS}
      {...wayOut}
      ofChild={isPostLoginEfr()}
      onStart={() => navigation.navigate(ROUTE_LIVENESS_CHECK_START, route.params)}
    />
  )
}
