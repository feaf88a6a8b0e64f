import { useState } from 'react'
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput'
import { execValidation } from './fieldRules'
import { type CheckedValue, InputState, type ValidationRule } from './fieldTypes'

type Props = Omit<CustomTextInputProps, 'onChange' | 'secureTextEntry'> & {
  validation?: ValidationRule[]
  onChange?: (text: string, state: CheckedValue) => void
  mode?: string
}

/** A password field whose text can be revealed. A caller that passes `onChangeText` also has to validate the text. */
export function PasswordInput({ validation = [], onChange, mode: _mode, ...rest }: Props) {
  const [error, setError] = useState('')
  const change = (value: string) => {
    const state = { value, $error: execValidation(value, validation), $state: InputState.DIRTY }
    setError(state.$error)
    onChange?.(value, state)
  }
  return (
    <CustomTextInput
      autoComplete="current-password"
      textContentType="password"
      autoCapitalize="none"
      error={error}
      onChangeText={change}
      {...rest}
      secureTextEntry
      showSecureText
    />
  )
}
