import { type Ref, useImperativeHandle, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components/buttons/Button'
import type { CustomTextInputRef } from '@/core/components/forms/CustomTextInput'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { Spacer } from '@/core/components/spacing/Spacer'
import {
  type BiometricInfo,
  BiometricRetryCallOut,
  BiometricSettingsCallOut,
  BiometricSwitchCallOut,
} from './BiometricCallOuts'
import { CredentialFields, type CredentialFieldsProps } from './CredentialFields'

/** Focuses the user name, or the password if the name is filled in. */
export type LoginFormViewRef = { focusUserName: () => void }

type Props = Omit<CredentialFieldsProps, 'usernameRef' | 'passwordRef' | 'onSubmit'> &
  CallOutProps & {
    ref?: Ref<LoginFormViewRef>
    onLogin: () => void
    isSubmitDisabled?: boolean
    signInLoading?: boolean
  }

type CallOutProps = {
  nav: CredentialFieldsProps['nav']
  biometric?: BiometricInfo
  bioValue: boolean
  onBiometricChange: (isOn: boolean) => void
  onBioLogin: () => void
  /** The first sign-in on this phone. It doesn't offer biometrics yet. */
  firstTime?: boolean
}

/** The form for user name and password, with the phone's other ways to sign in. */
export function LoginFormView({ ref, onLogin, isSubmitDisabled, signInLoading, ...props }: Props) {
  const { t } = useTranslation()
  // On a short screen the other ways to sign in would push the button off the page.
  const isShort = useShortScreen()
  const username = useRef<CustomTextInputRef>(null)
  const password = useRef<CustomTextInputRef>(null)
  const submit = () => {
    if (!isSubmitDisabled) onLogin()
  }
  useImperativeHandle(ref, () => ({
    focusUserName: () => (props.remberedUsername || props.rememberMe ? password : username).current?.focusTextInput(),
  }))
  return (
    <>
      <CredentialFields {...props} usernameRef={username} passwordRef={password} onSubmit={submit} />
      <Spacer size="md" />
      {!isShort && <CallOut {...props} />}
      <Spacer size={isShort ? 'sm' : 'lg'} />
      <Button
        transparent={isSubmitDisabled && !signInLoading}
        disabled={isSubmitDisabled && !signInLoading}
        loading={signInLoading}
        onPress={submit}
      >
        {t('lable.submitlogin')}
      </Button>
      {isShort && (
        <>
          <Spacer size="md" />
          <CallOut {...props} />
        </>
      )}
    </>
  )
}

function CallOut({ biometric, firstTime, nav, bioValue, onBiometricChange, onBioLogin }: CallOutProps) {
  if (!biometric || firstTime) return null
  const { registered, enrolled, support } = biometric
  if (registered && enrolled) return <BiometricRetryCallOut biometric={biometric} onLogin={onBioLogin} />
  if (!support) return null
  if (!enrolled) return <BiometricSettingsCallOut biometric={biometric} navigation={nav} />
  return <BiometricSwitchCallOut biometric={biometric} bioValue={bioValue} onBiometricChange={onBiometricChange} />
}
