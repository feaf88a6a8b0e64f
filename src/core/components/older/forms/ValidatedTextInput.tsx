import { useState } from 'react'
import { Spacer } from '@/core/components/spacing/Spacer'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { execValidation } from '@/core/components/forms/fieldRules'
import { type CheckedValue, InputState, type ValidationRule } from '@/core/components/forms/fieldTypes'

type Props = Omit<CustomTextInputProps, 'error' | 'onChangeText'> & {
  validation?: ValidationRule[]
  onChangeText?: (state: CheckedValue) => void
  /** What the bank said of the value; shown while the field itself finds nothing wrong. */
  apiError?: string
  progressError?: boolean
  bottomMargin?: boolean
}

/** A text field that checks itself against its rules at every change. An empty one is never wrong. */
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
