import { type Control, type FieldPath, type FieldValues, useController, type UseControllerProps } from 'react-hook-form'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { DebouncedValidationInput } from './DebouncedValidationInput'

export type ControlledInputProps<Values extends FieldValues> = Omit<CustomTextInputProps, 'error' | 'ref' | 'name'> & {
  control: Control<Values>
  name: FieldPath<Values>
  error?: { message?: string }
  /** Hears the text as it was typed, before the form does. */
  onChangeHandler?: (text: string) => void
  /** Makes of the typed text what the form keeps and the field shows. */
  formatter?: (text: string) => string
  controllerProps?: Omit<UseControllerProps<Values>, 'name' | 'control'>
}

/** A text field of a form. */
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
      // A form that was sent too early puts the cursor into its first wrong field.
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
