import type { ReactNode } from 'react'
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput'

type Props = Omit<CustomTextInputProps, 'error'> & {
  /** Whether the field shows as wrong; the words are `errorText`. */
  error?: unknown
  errorText?: string
  mode?: string
  children?: ReactNode
}

/** A text field whose error state and error text are given apart. */
export const TextInput = ({ error, errorText, progress, mode: _mode, children: _children, ...rest }: Props) => (
  <CustomTextInput {...rest} error={errorText || Boolean(error)} progress={progress || undefined} />
)
