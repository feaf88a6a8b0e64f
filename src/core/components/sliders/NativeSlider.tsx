import { type ImageURISource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Spacer, type SpacerSize } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { Slider } from './Slider'

type Props<Id> = {
  value?: number
  minimumValue?: number
  maximumValue?: number
  sliderStep?: number
  /** Passed to `onValueChange`. */
  id?: Id
  onValueChange?: (id: Id, value: number) => void
  onSlidingStart?: (value: number) => void
  onSlidingComplete?: (value: number) => void
  thumbTintColor?: string
  minimumTrackTintColor?: string
  maximumTrackTintColor?: string
  thumbImage?: ImageURISource
  sliderStyle?: StyleProp<ViewStyle>
  /** Texts below the track, spread from start to end. */
  lables?: string[]
  gap?: SpacerSize
  accessibilityLabel?: string
}

/** A slider with texts under its track. */
export function NativeSlider<Id = undefined>({
  value,
  minimumValue = 5000,
  maximumValue = 1_000_000,
  sliderStep = 5000,
  id,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  thumbTintColor = 'rgb(252, 228, 149)',
  minimumTrackTintColor = 'rgb(252, 228, 149)',
  maximumTrackTintColor = '#494A48',
  thumbImage,
  sliderStyle,
  lables = [],
  gap = 'md',
  accessibilityLabel,
}: Props<Id>) {
  return (
    <View>
      <Slider
        value={value}
        minimumValue={minimumValue}
        maximumValue={maximumValue}
        step={sliderStep}
        thumbTintColor={thumbTintColor}
        minimumTrackTintColor={minimumTrackTintColor}
        maximumTrackTintColor={maximumTrackTintColor}
        thumbImage={thumbImage}
        accessibilityLabel={accessibilityLabel}
        onValueChange={(next) => onValueChange?.(id as Id, next)}
        onSlidingStart={onSlidingStart}
        onSlidingComplete={onSlidingComplete}
        style={sliderStyle}
      />
      <Spacer size={gap} />
      <View style={styles.labels}>
        {lables.map((label) => (
          <Text key={label} variant="caption1" grey>
            {label}
          </Text>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ labels: { flexDirection: 'row', justifyContent: 'space-between' } })
