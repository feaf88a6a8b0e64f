import { type ReactNode, useRef, useState } from 'react'
import {
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewInstance,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { Spacer, Text } from '@/core/components'
import { GripIcon } from '@/core/components/icons/drawings'
import { TOUCH_TARGET } from '@/core/components/scales'
import { isRightToLeft } from '@/core/i18n/texts'
import { getNearestPercentByValue, getPercentByPositionX, getStepPercent, getStepValueByPercent } from '../sliderSteps'

const KNOB = 28
const RAIL = 4
const MARK = 2

type MarkProps = {
  /** Replaces the default mark. */
  mark?: ReactNode
  customMarkWidth?: number
  startMark?: boolean
  endMark?: boolean
  markStyle?: StyleProp<ViewStyle>
  showMarkLabel?: boolean
  /** the label of a mark */
  marksValue?: (index: number) => string
}

type Props<Id> = MarkProps & {
  minValue?: number
  maxValue?: number
  step?: number
  defaultValue?: number
  value?: number
  /** Called once for each new step. */
  onChange?: (value: number, id: Id) => void
  /** Passed back to `onChange`. */
  id?: Id
  hideMark?: boolean
  railStyle?: StyleProp<ViewStyle>
  trackStyle?: StyleProp<ViewStyle>
  /** Replaces the default knob. */
  thumb?: ReactNode
  thumbStyle?: StyleProp<ViewStyle>
  /** Unused: the knob has a fixed size. */
  thumbSize?: number
  displayLables?: boolean
  minValueLabel?: string
  maxValueLabel?: string
  onPanResponderGrant?: () => void
  onPanResponderRelease?: () => void
  'aria-label'?: string
  /** The value as screen readers announce it. */
  valueText?: string
}

/** A slider that moves from step to step. */
export function RangeSlider<Id = undefined>({
  minValue = 0,
  maxValue = 100,
  step = 1,
  defaultValue = 0,
  value = defaultValue,
  onChange,
  id,
  hideMark = false,
  railStyle,
  trackStyle,
  thumb,
  thumbStyle,
  thumbSize: _thumbSize,
  displayLables = true,
  minValueLabel = '',
  maxValueLabel = '',
  onPanResponderGrant = () => {},
  onPanResponderRelease = () => {},
  valueText,
  'aria-label': label,
  ...marks
}: Props<Id>) {
  const range = { minValue, maxValue, step }
  const stepPercent = getStepPercent(range)
  const slider = useRef<ViewInstance>(null)
  /** The last value passed to `onChange`. */
  const [lastValue, setLastValue] = useState(-1)
  const [{ sliderX, sliderWidth }, setPlace] = useState({ sliderX: 0, sliderWidth: 0 })
  const [percent, setPercent] = useState(() => getNearestPercentByValue({ ...range, value: defaultValue || minValue }))
  const [given, setGiven] = useState(value)
  if (given !== value) {
    setGiven(value)
    setPercent(getNearestPercentByValue({ ...range, value }))
  }
  const current = getStepValueByPercent({ percent, stepPercent, step, minValue })

  const measure = () =>
    slider.current?.measure((_x, _y, width, _height, pageX) => setPlace({ sliderX: pageX, sliderWidth: width }))

  const moveTo = (next: number) => {
    setPercent(next)
    const nextValue = getStepValueByPercent({ percent: next, stepPercent, step, minValue })
    if (!onChange || nextValue === lastValue) return
    setLastValue(nextValue)
    onChange(nextValue, id as Id)
  }
  const moveToTouch = ({ nativeEvent }: GestureResponderEvent) => {
    if (!sliderWidth) return
    const fromLeft = nativeEvent.pageX - sliderX
    const positionX = isRightToLeft() ? sliderWidth - fromLeft : fromLeft
    moveTo(getPercentByPositionX({ positionX, sliderWidth, stepPercent }))
  }
  const moveBy = (steps: number) => moveTo(Math.min(100, Math.max(0, percent + steps * stepPercent)))

  return (
    <View>
      <View
        ref={slider}
        onLayout={measure}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderTerminationRequest={() => true}
        onResponderGrant={(event) => {
          onPanResponderGrant()
          moveToTouch(event)
        }}
        onResponderMove={moveToTouch}
        onResponderRelease={() => onPanResponderRelease()}
        accessible
        // An iPhone doesn't know "slider", which browsers make of this.
        accessibilityRole="adjustable"
        aria-label={label}
        aria-valuemin={minValue}
        aria-valuemax={maxValue}
        aria-valuenow={current}
        aria-valuetext={valueText}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...keys(moveBy)}
        style={styles.slider}
      >
        <SliderRail railStyle={railStyle} />
        <SliderTrack trackStyle={trackStyle} percent={percent} />
        {!hideMark && step > 0 && <SliderMarks {...range} {...marks} sliderWidth={sliderWidth} />}
        <SliderThumb thumb={thumb} thumbStyle={thumbStyle} percent={percent} />
      </View>
      {marks.showMarkLabel && <MarkLabels {...range} marksValue={marks.marksValue} />}
      {displayLables && (
        <>
          <Spacer size="lg" />
          <View style={styles.labels}>
            <Text grey>{minValueLabel}</Text>
            <Text grey>{maxValueLabel}</Text>
          </View>
        </>
      )}
    </View>
  )
}

type Look = Pick<Props<unknown>, 'railStyle' | 'trackStyle' | 'thumb' | 'thumbStyle'>
type Place = { percent: number }

const SliderRail = ({ railStyle }: Look) => <View style={[styles.rail, railStyle]} />

/** The part of the rail that the thumb has passed. */
const SliderTrack = ({ trackStyle, percent }: Look & Place) => (
  <View style={[styles.track, trackStyle, { width: `${percent}%` }]} />
)

const SliderThumb = ({ thumb, thumbStyle, percent }: Look & Place) => (
  <View style={[styles.thumb, { start: `${percent}%` }]}>
    {thumb ?? (
      <View style={[styles.knob, thumbStyle]}>
        <GripIcon width={16} height={16} fill="#ffffff" />
      </View>
    )}
  </View>
)

/** Arrow keys for browsers. Phones use the accessibility actions. */
function keys(moveBy: (steps: number) => void): ViewProps {
  if (Platform.OS !== 'web') return {}
  const forward = isRightToLeft() ? -1 : 1
  const steps: Record<string, number> = { ArrowUp: 1, ArrowDown: -1, ArrowRight: forward, ArrowLeft: -forward }
  const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
    const way = steps[event.key]
    if (!way) return
    event.preventDefault()
    moveBy(way)
  }
  return { tabIndex: 0, onKeyDown } as object
}

type Range = { minValue: number; maxValue: number; step: number }

/** The positions of the steps, in per cent of the rail. */
const stepsOf = ({ minValue, maxValue, step }: Range) =>
  Array.from({ length: Math.floor((maxValue - minValue) / step) + 1 }, (_, index) =>
    getNearestPercentByValue({ minValue, maxValue, step, value: minValue + index * step }),
  )

/** Marks the steps on the rail. */
function SliderMarks({
  mark,
  customMarkWidth = MARK,
  startMark = true,
  endMark = true,
  markStyle,
  sliderWidth,
  ...range
}: Range & MarkProps & { sliderWidth: number }) {
  const steps = stepsOf(range)
  // Without enough space, the marks would touch each other.
  if (sliderWidth < steps.length * customMarkWidth * 2) return null
  return steps.map((at, index) => {
    if ((!startMark && index === 0) || (!endMark && index === steps.length - 1)) return null
    return (
      <View key={at} style={[styles.mark, { start: `${at}%`, marginStart: -customMarkWidth / 2 }]}>
        {mark ?? <View style={[styles.dot, markStyle]} />}
      </View>
    )
  })
}

const MarkLabels = ({ marksValue, ...range }: Range & Pick<MarkProps, 'marksValue'>) => (
  <View style={styles.markLabels}>
    {stepsOf(range).map((at, index) => (
      <View key={at} style={[styles.markLabel, { start: `${at}%` }]}>
        <Text variant="caption2" align="center" style={markText}>
          {marksValue?.(index)}
        </Text>
      </View>
    ))}
  </View>
)

const markText: TextStyle = { fontVariant: ['tabular-nums'] }
const LABEL = 48

const styles = StyleSheet.create({
  // The knob extends past both ends by half its width.
  slider: {
    height: TOUCH_TARGET,
    marginHorizontal: KNOB / 2,
    justifyContent: 'center',
    // Otherwise the browser scrolls instead.
    ...(Platform.OS === 'web' && ({ touchAction: 'none', cursor: 'pointer' } as object)),
  },
  rail: { height: RAIL, borderRadius: RAIL, backgroundColor: '#e3e3e3' },
  track: { position: 'absolute', start: 0, height: RAIL, borderRadius: RAIL, backgroundColor: '#313131' },
  mark: { position: 'absolute' },
  dot: { width: MARK, height: MARK, borderRadius: MARK, backgroundColor: '#ffffff' },
  thumb: { position: 'absolute', marginStart: -KNOB / 2 },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#313131',
    boxShadow: '0 2px 6px rgba(27, 24, 24, 0.3)',
  },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  markLabels: { height: 24, marginHorizontal: KNOB / 2 },
  markLabel: { position: 'absolute', width: LABEL, marginStart: -LABEL / 2 },
})
