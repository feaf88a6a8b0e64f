import type { ComponentProps } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { MotionView as PhoneMotionView } from './MotionView'

const styles = new WeakMap<object, ViewStyle>()

/** Browsers take the keyframes of an animation from a style sheet only. */
function stepsStyle(steps: object) {
  const known = styles.get(steps)
  if (known) return known
  const { style } = StyleSheet.create({ style: { animationKeyframes: steps } as ViewStyle })
  styles.set(steps, style)
  return style
}

const inMilliseconds = (value: unknown) => (typeof value === 'number' ? `${value}ms` : value)

/** Browsers support CSS animations, so the library that phones need for them isn't loaded. */
export function MotionView({ style, ...rest }: ComponentProps<typeof PhoneMotionView>) {
  const { animationName, animationDuration, animationDelay, transitionDuration, ...still } = StyleSheet.flatten(
    style as ViewStyle,
  ) as Record<string, unknown>
  const timing = {
    animationDuration: inMilliseconds(animationDuration),
    animationDelay: inMilliseconds(animationDelay),
    transitionDuration: inMilliseconds(transitionDuration),
  }
  return (
    <View
      {...(rest as ComponentProps<typeof View>)}
      style={[still, timing as ViewStyle, animationName ? stepsStyle(animationName) : undefined]}
    />
  )
}
