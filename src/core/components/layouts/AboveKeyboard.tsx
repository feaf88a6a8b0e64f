import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native'

/** Keeps what stands in it above the keyboard. */
export const AboveKeyboard = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
)
