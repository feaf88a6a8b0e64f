import { useEffect, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'
import { prefersReducedMotion } from './reducedMotion'

const useNativeDriver = Platform.OS !== 'web'

/** Runs from 0 to 1 once, on mounting. With reduced motion it is 1 at once. */
export function useRun(duration: number, { delay = 0, easing = Easing.out(Easing.cubic) } = {}) {
  const [value] = useState(() => new Animated.Value(prefersReducedMotion() ? 1 : 0))
  const [run] = useState(() => Animated.timing(value, { toValue: 1, duration, delay, easing, useNativeDriver }))
  useEffect(() => {
    run.start()
    return () => run.stop()
  }, [run])
  return value
}

/** Runs from 0 to 1 repeatedly. With reduced motion it stays 0. */
export function useLoop(duration: number) {
  const [value] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (prefersReducedMotion()) return
    const loop = Animated.loop(Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver }))
    loop.start()
    return () => loop.stop()
  }, [value, duration])
  return value
}

/** Interpolates between evenly spaced stops while the value runs from 0 to 1. */
export const through = (value: Animated.Value, stops: number[] | string[]) =>
  value.interpolate({ inputRange: stops.map((_, at) => at / (stops.length - 1)), outputRange: stops as string[] })
