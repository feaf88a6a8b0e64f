import { useDispatch } from 'react-redux'
import { Page, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Confetti } from '@/core/components/motion/Confetti'
import { useFeedback } from '@/core/feedback/useFeedback'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_ACCOUNT_SUCCESS,
  ROUTE_LOANS_CREATE_PASSWORD,
  ROUTE_LOGIN_SETUP_USERNAME,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Username } from '@/features/access/registration/components/Username'
import { FirstPassword } from '@/features/applicant/credentials/FirstPassword'
import { forgetApplication } from '../../journey'
import { useLoanTranslation } from '../../useLoanTranslation'
import { createCredential } from '../state'
import '@/features/access/registration/texts'

export function LoansCreateUserName({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  return (
    <Page title={lt('ntbLanding.userCredential.header')} progress={0.9} onBack={false}>
      <Username onSuccess={() => navigation.navigate(ROUTE_LOANS_CREATE_PASSWORD)} />
    </Page>
  )
}

export function LoansCreateUserPassword() {
  const lt = useLoanTranslation()
  return (
    <Page title={lt('ntbLanding.userCredential.header')} progress={0.9}>
      <FirstPassword order={createCredential} onCreated={() => finishJourney(ROUTE_LOANS_ACCOUNT_SUCCESS)} />
    </Page>
  )
}

export function AccountSuccess() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const signIn = () => {
    finishJourney(ROUTE_LOGIN_SETUP_USERNAME)
    forgetApplication(dispatch)
  }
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
