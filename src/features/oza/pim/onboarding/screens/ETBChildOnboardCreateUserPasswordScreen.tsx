import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { CreatePasswordForm } from '@/features/access/registration/components/CreatePasswordForm'
import { useAuthCardJourneyUsername } from '@/features/access/registration/state'
import { EFRInfoErrorCodes } from '@/features/identity/shared/errorCodes'
import { showError } from '../errors'
import { pimEtbChildOnBoardingCreateCredential } from '../state'
import '../texts'

const showFailure = () => showError({ errorCode: EFRInfoErrorCodes.E_CREATE_USERNAME_FAILED })

export default function ETBChildOnboardCreateUserPasswordScreen() {
  const text = useTexts('codes.oza.pim.etbChildOnboarding.password')
  const { username } = useAuthCardJourneyUsername()
  const { send, waiting } = useOrder(pimEtbChildOnBoardingCreateCredential, {
    onSuccess: () => finishJourney(ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED),
    onError: (error) => (error.errorCode ? showError(error) : showFailure()),
    // Sending the same again does no harm.
    onLost: showFailure,
  })
  return (
    <Page title={text('header')} progress={0.9} onBack={false}>
      <CreatePasswordForm
        heading={text('title')}
        inputLabelText={text('inputLabelText')}
        confirmInputLabelText={text('confirmInputLabelText')}
        loading={waiting}
        onConfirmValid={(password) => send({ username, password })}
      />
    </Page>
  )
}
