import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Circle, Path } from 'react-native-svg'
import { Touchable } from '@/core/components/buttons/Touchable'
import { TOUCH_TARGET } from '@/core/components/scales'

export type Rating = 1 | 2 | 3 | 4 | 5

/** How long a chosen smiley grows, in milliseconds. */
export const GROWTH = 750

/** The colour and the mouth of each face, from a bad to a good rating. */
const faces: Record<Rating, { colour: string; mouth: string }> = {
  1: { colour: '#F28B82', mouth: 'M13 28q7-8 14 0' },
  2: { colour: '#F9B46C', mouth: 'M13 27q7-4 14 0' },
  3: { colour: '#F7D25C', mouth: 'M13 26h14' },
  4: { colour: '#B5D66E', mouth: 'M13 24q7 6 14 0' },
  5: { colour: '#72C58B', mouth: 'M12 23h16q-1 8-8 8t-8-8Z' },
}

export function Face({ rating, size = 40 }: { rating: Rating; size?: number }) {
  const { colour, mouth } = faces[rating]
  const ink = '#313131'
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40" fill="none">
      <Circle cx={20} cy={20} r={19} fill={colour} />
      <Circle cx={14} cy={16} r={2} fill={ink} />
      <Circle cx={26} cy={16} r={2} fill={ink} />
      <Path d={mouth} stroke={ink} strokeWidth={2} strokeLinecap="round" fill={rating === 5 ? '#fff' : 'none'} />
    </Svg>
  )
}

type Props = { value: Rating; label: string; chosen: boolean; faded: boolean; disabled: boolean; onPress: () => void }

export function Smiley({ value, label, chosen, faded, disabled, onPress }: Props) {
  const size = useSharedValue(1)
  useEffect(() => size.set(withTiming(chosen ? 1.5 : 1, { duration: GROWTH })), [chosen, size])
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }))
  return (
    <Touchable
      role="radio"
      aria-checked={chosen}
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={styles.target}
    >
      <Animated.View style={[growing, faded && styles.faded]}>
        <Face rating={value} />
      </Animated.View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  target: { width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.4 },
})
