import type { ReactElement } from 'react'
import type { TextInputProps } from 'react-native'

/** The kinds of text field that mask what is typed and send it to the bank in another form. */
export const TextInputVariant = { CardTextInput: 'card', CvvTextInput: 'cvv', DobTextInput: 'dob' } as const
export type TextInputVariant = (typeof TextInputVariant)[keyof typeof TextInputVariant]

export const InputState = { UN_TOUCHED: 'UN_TOUCHED', DIRTY: 'DIRTY' } as const
export type InputState = (typeof InputState)[keyof typeof InputState]

/** How long typing rests, in milliseconds, before a field says what is wrong. */
export const TROTTLE_TEXT_INPUT = 1000

export type ValidationRule = { required?: boolean; regEx?: string; errorMessage?: string }

export type FieldState = {
  key: string
  value: string
  /** What is wrong with the value; empty when nothing is. */
  $error: string
  $state: InputState
  /** The value as requests carry it; empty when they carry the value itself. */
  apivalue?: string
  /** The name under which requests carry it. */
  apicode?: string
}

/** What a field that checks itself tells its owner. */
export type CheckedValue = Pick<FieldState, 'value' | '$error' | '$state'>

/** A field as a screen describes it: its input's properties and the handlers bound to it by name. */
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
