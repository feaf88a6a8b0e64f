import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { isRightToLeft } from '@/core/i18n/texts'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { useMarkDirty } from '@/core/navigation/leaving'
import type { SliderProps } from './Slider'

const THUMB = 28

/**
 * A slider for browsers. An invisible range input handles touch, mouse and keys, and covers the track that is drawn
 * here.
 */
export function Slider({
  value,
  minimumValue,
  maximumValue,
  step,
  minimumTrackTintColor,
  maximumTrackTintColor,
  thumbTintColor = minimumTrackTintColor,
  accessibilityLabel,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  style,
}: SliderProps) {
  const isLocked = useIsInputLocked()
  const markDirty = useMarkDirty()
  const current = Math.min(maximumValue, Math.max(minimumValue, value ?? minimumValue))
  const share = (current - minimumValue) / (maximumValue - minimumValue || 1)
  return (
    <View style={[styles.slider, style]}>
      <View style={[styles.track, { backgroundColor: maximumTrackTintColor }]}>
        <View style={[styles.fill, { width: `${share * 100}%`, backgroundColor: minimumTrackTintColor }]} />
      </View>
      <View style={styles.rail}>
        <View style={[styles.thumb, { start: `${share * 100}%`, backgroundColor: thumbTintColor }]} />
      </View>
      <input
        type="range"
        aria-label={accessibilityLabel}
        dir={isRightToLeft() ? 'rtl' : 'ltr'}
        min={minimumValue}
        max={maximumValue}
        step={step}
        value={current}
        onChange={({ target }) => {
          if (isLocked) return
          markDirty()
          onValueChange(Number(target.value))
        }}
        onPointerDown={() => onSlidingStart?.(current)}
        onPointerUp={({ currentTarget }) => onSlidingComplete?.(Number(currentTarget.value))}
        onKeyUp={({ currentTarget }) => onSlidingComplete?.(Number(currentTarget.value))}
        style={{
          position: 'absolute',
          inset: 0,
          width: '100%',
          height: '100%',
          margin: 0,
          opacity: 0,
          cursor: 'pointer',
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', alignSelf: 'stretch' },
  track: { height: 4, borderRadius: radius.round, overflow: 'hidden' },
  fill: { height: 4 },
  rail: { position: 'absolute', start: 0, end: THUMB, height: THUMB },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: radius.round,
    boxShadow: '0 1px 4px rgba(27, 24, 24, 0.3)',
  },
})
