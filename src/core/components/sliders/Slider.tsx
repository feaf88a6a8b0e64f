import PlatformSlider from '@react-native-community/slider'
import { type ImageURISource, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isRightToLeft } from '@/core/i18n/texts'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { useMarkDirty } from '@/core/navigation/leaving'
import { isLayoutRightToLeft } from '@/core/platform/layoutDirection'
import { phoneLanguage } from '@/core/platform/phoneLanguage'

export type SliderProps = {
  value?: number
  minimumValue: number
  maximumValue: number
  step: number
  minimumTrackTintColor: string
  maximumTrackTintColor: string
  thumbTintColor?: string
  thumbImage?: ImageURISource
  accessibilityLabel?: string
  onValueChange: (value: number) => void
  onSlidingStart?: (value: number) => void
  onSlidingComplete?: (value: number) => void
  style?: StyleProp<ViewStyle>
}

/** iOS lays sliders out in the direction of the phone's language, Android in that of the app's. */
const runsAgainstApp = () =>
  Platform.OS === 'ios' && isLayoutRightToLeft() !== isRightToLeft(phoneLanguage().slice(0, 2))

export function Slider({ style, onSlidingStart, ...slider }: SliderProps) {
  const markDirty = useMarkDirty()
  const pointerEvents = useIsInputLocked() ? 'none' : 'auto'
  return (
    <View style={[style, { pointerEvents }]}>
      <PlatformSlider
        {...slider}
        inverted={runsAgainstApp()}
        style={styles.room}
        onSlidingStart={(value) => {
          markDirty()
          onSlidingStart?.(value)
        }}
      />
    </View>
  )
}

// Android's own slider is only as high as its thumb, and hears no touch beside it. A row stretches it.
const styles = StyleSheet.create({ room: { flexDirection: 'row', minHeight: 40 } })
