import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { UpdatePasswordForm } from '../components/UpdatePasswordForm'
import { passwordChange } from '../state'
import { useCredentialChange } from '../useCredentialChange'

/** Changes the password while signed in. */
export default function UpdatePasswordScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const title = t('loginSetup.updatePassword.title')
  const change = useCredentialChange({
    navigation,
    header: {
      progress: 0.5,
      headerText: title,
      onExit: finishJourney,
    },
    order: passwordChange,
    texts: 'loginSetup.updatePassword',
    errorSection: '.updatePassword',
  })

  return (
    <Page title={title}>
      <UpdatePasswordForm onConfirmValid={(current, password) => change({ current, password })} />
    </Page>
  )
}
