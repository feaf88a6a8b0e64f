import type { ReactNode } from 'react'
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput'

type Props = Omit<CustomTextInputProps, 'error'> & {
  /** Whether the field shows its error state. The message is `errorText`. */
  error?: unknown
  errorText?: string
  mode?: string
  children?: ReactNode
}

/** A text field with separate properties for the error state and the error message. */
export const TextInput = ({ error, errorText, progress, mode: _mode, children: _children, ...rest }: Props) => (
  <CustomTextInput {...rest} error={errorText || Boolean(error)} progress={progress || undefined} />
)
