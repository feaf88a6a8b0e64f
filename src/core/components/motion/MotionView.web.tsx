import type { ComponentProps } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { MotionView as PhoneMotionView } from './MotionView'

const styles = new WeakMap<object, ViewStyle>()

/** The browser takes the steps of an animation from its style sheet only. */
function stepsStyle(steps: object) {
  const known = styles.get(steps)
  if (known) return known
  const { style } = StyleSheet.create({ style: { animationKeyframes: steps } as ViewStyle })
  styles.set(steps, style)
  return style
}

const inMilliseconds = (value: unknown) => (typeof value === 'number' ? `${value}ms` : value)

/** Browsers animate by themselves: the library that phones need for it stays out of the way. */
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
