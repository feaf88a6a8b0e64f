import { useTranslation } from 'react-i18next'
import { CreatePasswordForm } from '../../registration/components/CreatePasswordForm'
import { useAuthCardJourney } from '../../registration/state'
import { useCredentialRequest } from '../../registration/useCredentialRequest'
import { passwordReset } from '../state'

/** Sets a new password when the old one is forgotten or locked. */
export function ResetPassword() {
  const { identifier } = useAuthCardJourney()
  const { send: resetRequest, loading } = useResetPassword()
  return <CreatePasswordForm loading={loading} onConfirmValid={(password) => resetRequest({ identifier, password })} />
}

function useResetPassword() {
  const { t } = useTranslation()
  return useCredentialRequest(passwordReset, {
    success: ({ data }) => ({
      heading: t('resetPassword.successText'),
      subHeading: t('resetPassword.successSubText'),
      btnText: t('resetPassword.successBtnText'),
      notActive: data?.notActive,
    }),
    errorSection: 'resetPassword',
    // The password was used before.
    staysFor: 'CS-1045',
  })
}
