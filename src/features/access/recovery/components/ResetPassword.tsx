import { useTranslation } from 'react-i18next'
import { CreatePasswordForm } from '../../registration/components/CreatePasswordForm'
import { useAuthCardJourney } from '../../registration/state'
import { useCredentialRequest } from '../../registration/useCredentialRequest'
import { passwordReset } from '../state'

/** A new password in place of a forgotten or locked one. */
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
    // used before
    staysFor: 'CS-1045',
  })
}
