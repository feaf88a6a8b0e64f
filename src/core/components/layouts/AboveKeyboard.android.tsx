import { useEffect, useState } from 'react'
import { Keyboard, type KeyboardAvoidingViewProps, View } from 'react-native'

/**
 * Keeps what stands in it above the keyboard. Android draws the app behind the system's bars, where React Native's own
 * view mistakes the end of the screen: it leaves a gap once the keyboard has gone.
 */
export function AboveKeyboard({ style, ...rest }: KeyboardAvoidingViewProps) {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0)
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return <View {...rest} style={[style, { paddingBottom: height }]} />
}
