import { useTranslation } from 'react-i18next'
import { InfoMessageRow, PageHeading } from '@/core/components'
import { NewPasswordForm } from './NewPasswordForm'
import '../texts'

type Props = {
  onConfirmValid?: (password: string) => void
  /** The request is pending. */
  loading?: boolean
  heading?: string
  /** Who may know the password. */
  advice?: string
  inputLabelText?: string
  confirmInputLabelText?: string
}

/** The step that asks for a new password. */
export function CreatePasswordForm({
  onConfirmValid = () => {},
  loading,
  heading,
  advice,
  inputLabelText,
  confirmInputLabelText,
}: Props) {
  const { t } = useTranslation()
  return (
    <>
      <PageHeading heading={heading ?? t('signup.password.heading')} />
      <InfoMessageRow infoMessage={advice ?? t('loginSetup.password.securitytitle')} />
      <NewPasswordForm
        autoFocus
        inputLabelText={inputLabelText ?? t('signup.password.inputLabel')}
        confirmInputLabelText={confirmInputLabelText ?? t('signup.password.confirmInputLabel')}
        loading={loading}
        onConfirmValid={onConfirmValid}
      />
    </>
  )
}
