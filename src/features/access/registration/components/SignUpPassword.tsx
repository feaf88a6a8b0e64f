import { useTranslation } from 'react-i18next'
import { COUNTRY } from '@/core/state/appActions'
import { CardAuthType } from '../../shared/types'
import { useAuthCardJourney, userCreation } from '../state'
import { useCredentialRequest } from '../useCredentialRequest'
import { useTermsStep } from '../useTermsStep'
import { CreatePasswordForm } from './CreatePasswordForm'

/** The last step of a registration: password, terms, and the creation of the user. */
export function SignUpPassword() {
  const { t } = useTranslation()
  const { identifier, referral, username } = useAuthCardJourney()
  const { send: createUser, loading } = useUserCreation()
  const openTerms = useTermsStep({ header: { progress: 1, headerText: t('signup.headerText') } })

  return (
    <CreatePasswordForm
      loading={loading}
      onConfirmValid={(password) =>
        openTerms((tncVersion) =>
          createUser({
            username,
            password,
            identifier,
            referral,
            tncVersion,
            country: COUNTRY.AE,
            userType: 'retail',
            flow: CardAuthType.SIGN_UP,
          }),
        )
      }
    />
  )
}

function useUserCreation() {
  const { t } = useTranslation()
  return useCredentialRequest(userCreation, {
    success: () => ({
      heading: t('signup.usercreation.userCreated'),
      subHeading: t('signup.usercreation.userCreatedSubText'),
      btnText: t('signup.usercreation.userCreatedBtn'),
    }),
    errorSection: 'signup',
  })
}
