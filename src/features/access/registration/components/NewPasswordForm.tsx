import { type Ref, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { CustomTextInputRef } from '@/core/components/forms/CustomTextInput'
import { PasswordInput } from '@/core/components/forms/PasswordInput'
import { PASSWORD_LENGTH, passwordConfig, UsernameFormValid } from '../credentialRules'
import { useAuthCardJourneyUsername } from '../state'
import { useInlineError } from '../useInlineError'
import { RuleList } from './RuleList'
import { StepButton } from './StepButton'

type Props = {
  /** The first field. */
  ref?: Ref<CustomTextInputRef>
  inputLabelText: string
  confirmInputLabelText: string
  autoFocus?: boolean
  /** The user name that the password must differ from. */
  loginId?: string
  disableButton?: boolean
  loading?: boolean
  onConfirmValid: (password: string) => void
}

/** Asks twice for a new password, with the rules between the two fields. */
export function NewPasswordForm({
  ref,
  inputLabelText,
  confirmInputLabelText,
  autoFocus,
  loginId = '',
  disableButton = false,
  loading,
  onConfirmValid,
}: Props) {
  const { t } = useTranslation()
  const { username } = useAuthCardJourneyUsername()
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const [error, checkLater] = useInlineError('newPassword', loginId)
  const [isMismatch, setMismatch] = useState(false)
  const again = useRef<CustomTextInputRef>(null)

  const rules = passwordConfig(password, loginId)
  const isSame = password === confirmation
  const isUsername = username !== '' && username === password
  const secret = {
    autoComplete: 'new-password',
    textContentType: 'newPassword',
    maxLength: PASSWORD_LENGTH,
  } as const

  const confirm = () => {
    if (isUsername) setMismatch(true)
    else onConfirmValid(password)
  }

  return (
    <>
      <PasswordInput
        {...secret}
        ref={ref}
        label={inputLabelText}
        autoFocus={autoFocus}
        onNext={() => again.current?.focusTextInput()}
        value={password}
        onChangeText={(text) => {
          checkLater(text)
          setMismatch(false)
          setPassword(text)
        }}
        onBlur={() => {
          if (confirmation && !isSame) setMismatch(true)
        }}
        error={error || false}
      />
      <RuleList rules={rules} />
      <PasswordInput
        {...secret}
        ref={again}
        label={confirmInputLabelText}
        value={confirmation}
        onChangeText={(text) => {
          setMismatch(false)
          setConfirmation(text)
        }}
        onBlur={() => setMismatch(!isSame)}
        error={isMismatch && t(isUsername && isSame ? 'signup.password.unPwMatching' : 'signup.password.notMatch')}
      />
      <StepButton
        text={t('signup.password.cta')}
        disabled={!UsernameFormValid(rules) || !isSame || disableButton}
        loading={loading}
        onPress={confirm}
      />
    </>
  )
}
