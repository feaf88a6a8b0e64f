import { useEffect, useState } from 'react'
import { Keyboard, type KeyboardAvoidingViewProps, StyleSheet, View } from 'react-native'
import { SafeAreaListener, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsInWindow } from '@/core/platform/windows'

/**
 * Keeps its content above the keyboard. On Android the app is drawn behind the system bars, where React Native's own
 * view leaves a gap after the keyboard has closed.
 */
export function AboveKeyboard({ style, children, ...rest }: KeyboardAvoidingViewProps) {
  const { bottom } = useSafeAreaInsets()
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0)
  const [covered, setCovered] = useState(0)
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return (
    <View {...rest} style={[style, { paddingBottom: Math.max(height, covered - bottom) }]}>
      {/* Not every phone reports the keyboard while a sheet is open, so the insets of the sheet's own window are used
          (`patchPackages.js`). */}
      {useIsInWindow() && (
        <SafeAreaListener
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
          onChange={({ insets }) => setCovered(insets.bottom)}
        />
      )}
      {children}
    </View>
  )
}
