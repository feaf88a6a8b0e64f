import { useEffect, useState } from 'react'
import { Keyboard, type KeyboardAvoidingViewProps, StyleSheet, View } from 'react-native'
import { SafeAreaListener, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsInWindow } from '@/core/platform/windows'

/**
 * Keeps what stands in it above the keyboard. Android draws the app behind the system's bars, where React Native's own
 * view mistakes the end of the screen: it leaves a gap once the keyboard has gone.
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
      {/* Not every phone tells of the keyboard of a sheet, so the sheet's own window is asked (`patchPackages.js`). */}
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
