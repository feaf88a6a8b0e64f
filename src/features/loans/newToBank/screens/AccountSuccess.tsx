import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Confetti } from '@/core/components/motion/Confetti'
import { useFeedback } from '@/core/feedback/useFeedback'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function AccountSuccess() {
  const lt = useLoanTranslation()
  const signIn = () => finishJourney(ROUTE_LOGIN_SETUP_USERNAME)
  useBackKey(signIn)
  useFeedback('ntbLoansOnboardingSuccess', 3000, { evenAfterLeaving: true })
  return (
    <ResultPage
      title={lt('ntbLanding.userCredential.success.title')}
      text={lt('ntbLanding.userCredential.success.description')}
      action={{ label: lt('actions.proceedToSignIn'), onPress: signIn }}
    >
      <Confetti />
    </ResultPage>
  )
}
