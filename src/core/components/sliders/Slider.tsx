import PlatformSlider from '@react-native-community/slider'
import { I18nManager, type ImageURISource, Platform, type StyleProp, View, type ViewStyle } from 'react-native'
import { useIsHeld } from '@/core/navigation/holding'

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

/** The phone's own slider. Android does not turn it round by itself. */
export function Slider({ style, ...slider }: SliderProps) {
  const pointerEvents = useIsHeld() ? 'none' : 'auto'
  return (
    <View style={[style, { pointerEvents }]}>
      <PlatformSlider {...slider} inverted={Platform.OS === 'android' && I18nManager.isRTL} />
    </View>
  )
}
