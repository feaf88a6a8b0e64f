import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { Spacer, type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { Slider } from './Slider'

type Props = Pick<
  CustomTextInputProps,
  'label' | 'error' | 'tip' | 'prefix' | 'maxLength' | 'onBlur' | 'onChangeText' | 'testID'
> & {
  textValue?: string
  /** A unit or currency at the field's end. */
  textFieldRight?: ReactNode
  /** A field that can't be edited has no slider. */
  editable?: boolean
  middle?: ReactNode
  sliderValue?: number
  minValue?: number
  maxValue?: number
  stepValue?: number
  minimumTrackTintColor?: string
  maximumTrackTintColor?: string
  onValueChange?: (value: number) => void
  onSlidingStart?: (value: number) => void
  onSlidingComplete?: (value: number) => void
  gap?: SpacerSize
  /** Ignored: the labels are right below the track. */
  labelGap?: SpacerSize
  displayLables?: boolean
  minValueLabel?: string
  maxValueLabel?: string
}

/** A number that can be typed, or set with a slider. The caller keeps both in sync. */
export function AmountSliderInput({
  textValue,
  textFieldRight,
  editable = true,
  middle,
  sliderValue,
  minValue,
  maxValue,
  stepValue,
  minimumTrackTintColor = '#000',
  maximumTrackTintColor = '#e3e3e3',
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  gap = 'lg',
  labelGap: _labelGap,
  displayLables = false,
  minValueLabel,
  maxValueLabel,
  ...field
}: Props) {
  return (
    <View>
      <CustomTextInput
        format="whole"
        returnKeyType="done"
        {...field}
        value={textValue}
        editable={editable}
        right={textFieldRight}
      />
      {middle}
      {editable && (
        <>
          <Spacer size={gap} />
          <Slider
            accessibilityLabel={field.label}
            value={sliderValue}
            minimumValue={minValue || 0}
            maximumValue={maxValue || 10}
            step={stepValue || 1}
            minimumTrackTintColor={minimumTrackTintColor}
            maximumTrackTintColor={maximumTrackTintColor}
            onValueChange={(value) => onValueChange?.(value)}
            onSlidingStart={onSlidingStart}
            onSlidingComplete={onSlidingComplete}
            style={styles.slider}
          />
          {displayLables && (
            <View style={styles.labels}>
              <Text variant="caption2" grey>
                {minValueLabel}
              </Text>
              <Text variant="caption2" grey style={styles.end}>
                {maxValueLabel}
              </Text>
            </View>
          )}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  slider: { width: '100%', alignSelf: 'center' },
  labels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm },
  end: { marginStart: 'auto' },
})
