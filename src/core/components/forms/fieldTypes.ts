import type { ReactElement } from 'react'
import type { TextInputProps } from 'react-native'

/** The kinds of text field that format their input, and send it to the bank in another format. */
export const TextInputVariant = { CardTextInput: 'card', CvvTextInput: 'cvv', DobTextInput: 'dob' } as const
export type TextInputVariant = (typeof TextInputVariant)[keyof typeof TextInputVariant]

export const InputState = { UN_TOUCHED: 'UN_TOUCHED', DIRTY: 'DIRTY' } as const
export type InputState = (typeof InputState)[keyof typeof InputState]

/** How long after the last input a field shows its error, in milliseconds. */
export const TROTTLE_TEXT_INPUT = 1000

export type ValidationRule = { required?: boolean; regEx?: string; errorMessage?: string }

export type FieldState = {
  key: string
  value: string
  /** The error message, or an empty text. */
  $error: string
  $state: InputState
  /** The value as requests contain it. Empty if that is `value` itself. */
  apivalue?: string
  /** The field's name in requests. */
  apicode?: string
}

/** The result of a field that validates itself. */
export type CheckedValue = Pick<FieldState, 'value' | '$error' | '$state'>

/** A field as a screen defines it: the properties of its input, and the handlers that are bound to it by name. */
export type FieldDefinition = Omit<TextInputProps, 'onChangeText'> & {
  label?: string
  variant?: TextInputVariant
  validation?: ValidationRule[]
  tip?: string
  linkText?: string
  showSecureText?: boolean
  info?: { apicode?: string }
  $error?: string
  right?: string | ReactElement
  [handler: string]: unknown
}

export type FormDefinition = { type?: string; apicode?: string; fields: Record<string, FieldDefinition> }
