import { useTranslation } from 'react-i18next'
import { CreatePasswordForm } from '../../registration/components/CreatePasswordForm'
import { useAuthCardJourney } from '../../registration/state'
import { useCredentialRequest } from '../../registration/useCredentialRequest'
import { useTermsStep } from '../../registration/useTermsStep'
import { useSignout } from '../../session/useSignout'
import { temporaryReplacement } from '../state'

/** The last step of replacing a temporary user name and password. */
export function TempPassword() {
  const { t } = useTranslation()
  const { username } = useAuthCardJourney()
  const { send: resetTempRequest, loading } = useResetTempPassword()
  const openTerms = useTermsStep({
    header: { progress: 1, headerText: t('tmpUser.ATM.header') },
    hideHeaderProgress: true,
  })
  return (
    <CreatePasswordForm
      loading={loading}
      onConfirmValid={(keyCred) => openTerms((tncVersion) => resetTempRequest({ username, keyCred, tncVersion }))}
    />
  )
}

function useResetTempPassword() {
  const { t } = useTranslation()
  const { signout } = useSignout()
  return useCredentialRequest(temporaryReplacement, {
    success: () => ({
      heading: t('resetTempPassword.successText'),
      subHeading: t('resetTempPassword.successSubText'),
      btnText: t('resetTempPassword.successBtnText'),
    }),
    errorSection: 'resetTempPassword',
    // Ends the session of the temporary user, also after a failure.
    onEnd: () => signout(false),
  })
}
