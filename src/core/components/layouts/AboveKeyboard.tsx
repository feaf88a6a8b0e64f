import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native'

/** Keeps its content above the keyboard. */
export const AboveKeyboard = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
)
