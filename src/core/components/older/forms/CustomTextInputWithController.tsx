import { type Control, type FieldPath, type FieldValues, useController, type UseControllerProps } from 'react-hook-form'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { DebouncedValidationInput } from './DebouncedValidationInput'

export type ControlledInputProps<Values extends FieldValues> = Omit<CustomTextInputProps, 'error' | 'ref' | 'name'> & {
  control: Control<Values>
  name: FieldPath<Values>
  error?: { message?: string }
  /** Called with the input as it was typed, before the form gets it. */
  onChangeHandler?: (text: string) => void
  /** Converts the input to the form's value, which the field shows. */
  formatter?: (text: string) => string
  controllerProps?: Omit<UseControllerProps<Values>, 'name' | 'control'>
}

/** A text field that is connected to a form's `control`. */
export function CustomTextInputWithController<Values extends FieldValues>({
  control,
  name,
  error,
  onChangeHandler,
  formatter = (text) => text,
  controllerProps,
  ...rest
}: ControlledInputProps<Values>) {
  const { field } = useController({ ...controllerProps, control, name })
  return (
    <DebouncedValidationInput
      // If a form is submitted with errors, it focuses its first invalid field.
      ref={(input) => field.ref(input && { focus: input.focusTextInput })}
      value={formatter(String(field.value ?? ''))}
      onChangeText={(text) => {
        onChangeHandler?.(text)
        field.onChange(formatter(text))
      }}
      onBlur={field.onBlur}
      error={error?.message}
      {...rest}
    />
  )
}
