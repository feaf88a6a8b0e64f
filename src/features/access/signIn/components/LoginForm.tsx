import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import type { Navigate } from '@/core/navigation/screenProps'
import type { SignInRequest, SignInResponse } from '@/core/session/sessionActions'
import { useLoginForm } from '../useLoginForm'
import type { BiometricInfo } from './BiometricCallOuts'
import { LoginFormView, type LoginFormViewRef } from './LoginFormView'

export type LoginFormRef = LoginFormViewRef & {
  loggedIn: (result: SignInResponse) => void
  clearPassword: () => void
}

type Props = {
  /** Call its `loggedIn` with the response of an accepted sign-in. */
  ref?: Ref<LoginFormRef>
  onLogin: (request: SignInRequest) => void
  preForm?: ReactNode
  postForm?: ReactNode
  navigation: Navigate
  biometric: BiometricInfo & { setEnableBiometric: (isOn: boolean) => void }
  onBioLogin: () => void
  firstTime: boolean
}

/** Asks for user name and password, and stores the user name if the customer wishes. */
export function LoginForm({ ref, onLogin, preForm, postForm, navigation, biometric, ...view }: Props) {
  const { fields, request, isSubmitDisabled, loading, loggedIn, clearPassword } = useLoginForm()
  const fieldsView = useRef<LoginFormViewRef>(null)
  useImperativeHandle(ref, () => ({
    loggedIn,
    clearPassword,
    focusUserName: () => fieldsView.current?.focusUserName(),
  }))
  return (
    <>
      {preForm}
      <LoginFormView
        ref={fieldsView}
        {...fields}
        {...view}
        nav={navigation}
        onLogin={() => onLogin(request)}
        isSubmitDisabled={isSubmitDisabled}
        signInLoading={loading}
        biometric={biometric}
        bioValue={biometric.enableBiometric ?? false}
        onBiometricChange={biometric.setEnableBiometric}
      />
      {postForm}
    </>
  )
}
