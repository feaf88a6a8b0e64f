import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { preAuth } from '@/core/session/sessionActions'
import { useRead } from '@/core/state/useRead'
import { UpdatePasswordForm } from '../components/UpdatePasswordForm'
import { encryptNewAndOldPassword } from '../encryptNewAndOldPassword'
import { useCredentialChange } from '../useCredentialChange'
import '../../registration/texts'

/** Lets a customer who is signed in change the password. */
export default function UpdatePasswordScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { response: preAuthData, loading: preAuthLoading } = useRead(preAuth, { type: '1FA' })
  const title = t('loginSetup.updatePassword.title')
  const change = useCredentialChange({
    navigation,
    header: {
      progress: 0.5,
      headerText: title,
      onExit: finishJourney,
    },
    apiEndpointUrl: Endpoints.CHANGE_PASSWORD,
    texts: 'loginSetup.updatePassword',
    errorSection: '.updatePassword',
  })

  return (
    <Page title={title}>
      <UpdatePasswordForm
        disableButton={preAuthLoading}
        onConfirmValid={(current, password) => {
          const { encPassword, challengeToken } = encryptNewAndOldPassword(password, current, preAuthData)
          change({ newEncPassword: encPassword, challengeToken })
        }}
      />
    </Page>
  )
}
