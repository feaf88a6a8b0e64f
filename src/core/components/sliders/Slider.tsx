import PlatformSlider from '@react-native-community/slider'
import { I18nManager, type ImageURISource, Platform, type StyleProp, type ViewStyle } from 'react-native'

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
export const Slider = (props: SliderProps) => (
  <PlatformSlider {...props} inverted={Platform.OS === 'android' && I18nManager.isRTL} />
)
