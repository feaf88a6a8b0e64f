import { useState } from 'react'
import { Spacer } from '@/core/components/spacing/Spacer'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { execValidation } from '@/core/components/forms/fieldRules'
import { type CheckedValue, InputState, type ValidationRule } from '@/core/components/forms/fieldTypes'

type Props = Omit<CustomTextInputProps, 'error' | 'onChangeText'> & {
  validation?: ValidationRule[]
  onChangeText?: (state: CheckedValue) => void
  /** The bank's error for the value, shown while the field itself finds none. */
  apiError?: string
  progressError?: boolean
  bottomMargin?: boolean
}

/** A text field that validates every change by its rules. An empty field is always valid. */
export function ValidatedTextInput({
  validation = [],
  onChangeText,
  apiError,
  progressError,
  bottomMargin = true,
  ...rest
}: Props) {
  const [state, setState] = useState<CheckedValue>({ value: '', $error: '', $state: InputState.UN_TOUCHED })
  const change = (value: string) => {
    const next = { value, $error: value && execValidation(value, validation), $state: InputState.DIRTY }
    setState(next)
    onChangeText?.({ ...next })
  }
  return (
    <>
      <CustomTextInput
        value={state.value}
        showSecureText
        {...rest}
        error={state.$error || apiError || progressError}
        onChangeText={change}
      />
      {bottomMargin && <Spacer size="sm" />}
    </>
  )
}
