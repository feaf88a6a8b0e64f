import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { splitEdit } from './amountText'
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput'
import { execValidation } from './fieldRules'
import { type CheckedValue, InputState, type ValidationRule } from './fieldTypes'

type Props = Omit<CustomTextInputProps, 'onChange' | 'secureTextEntry'> & {
  validation?: ValidationRule[]
  onChange?: (text: string, state: CheckedValue) => void
  mode?: string
}

/**
 * A password field whose text can be revealed. A caller that passes `onChangeText` also has to validate the text. A text
 * longer than `maxLength` is refused with a message. A native limit would cut a pasted password, and the customer
 * wouldn't notice.
 */
export function PasswordInput({
  validation = [],
  onChange,
  onChangeText,
  maxLength = Number.POSITIVE_INFINITY,
  mode: _mode,
  ...rest
}: Props) {
  const { t } = useTranslation()
  const [error, setError] = useState('')
  const [isTooLong, setIsTooLong] = useState(false)
  const validate = (value: string) => {
    const state = { value, $error: execValidation(value, validation), $state: InputState.DIRTY }
    setError(state.$error)
    onChange?.(value, state)
  }
  const change = (text: string) => {
    const isLong = text.length > maxLength
    setIsTooLong(isLong)
    // If it replaces an earlier password, that one must not stay: the customer only sees dots.
    const before = rest.value ?? ''
    const [start, , end] = splitEdit(before, text)
    const isReplaced = start.length + end.length < before.length
    if (!isLong || isReplaced) (onChangeText ?? validate)(isLong ? '' : text)
  }
  return (
    <CustomTextInput
      autoComplete="current-password"
      textContentType="password"
      autoCapitalize="none"
      error={error}
      {...rest}
      {...(isTooLong && { error: t('kit.tooLong', { most: maxLength }) })}
      onChangeText={change}
      secureTextEntry
      showSecureText
    />
  )
}
