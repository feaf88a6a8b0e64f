import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { CustomTextInputRef } from '@/core/components/forms/CustomTextInput'
import { PasswordInput } from '@/core/components/forms/PasswordInput'
import { useSession } from '@/core/session/useSession'
import { NewPasswordForm } from '../../registration/components/NewPasswordForm'
import { PASSWORD_LENGTH } from '../../registration/credentialRules'

type Props = { onConfirmValid: (current: string, password: string) => void }

/** Asks for the current password, and twice for the new one. */
export function UpdatePasswordForm({ onConfirmValid }: Props) {
  const { t } = useTranslation()
  const { loginID } = useSession().sessionInfo
  const [current, setCurrent] = useState('')
  const next = useRef<CustomTextInputRef>(null)
  return (
    <>
      <PasswordInput
        autoFocus
        label={t('loginSetup.updatePassword.currentPassword')}
        maxLength={PASSWORD_LENGTH}
        value={current}
        error={false}
        onChangeText={setCurrent}
        onNext={() => next.current?.focusTextInput()}
      />
      <NewPasswordForm
        ref={next}
        inputLabelText={t('loginSetup.updatePassword.newPassword')}
        confirmInputLabelText={t('loginSetup.updatePassword.reNewPassword')}
        loginId={loginID}
        disableButton={!current}
        onConfirmValid={(password) => onConfirmValid(current, password)}
      />
    </>
  )
}
