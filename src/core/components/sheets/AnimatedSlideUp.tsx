import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { useWindowDimensions } from 'react-native'
import { SlideUp, type SlideUpProps } from './SlideUp'

type Props = Omit<SlideUpProps, 'style' | 'minHeight' | 'maxHeight'> & {
  /** Covers the screen except for a strip at the top. */
  fullView?: boolean
  leastHeight?: boolean
  modalMaxHeight?: DimensionValue | false
  appSurfaceStyle?: StyleProp<ViewStyle>
}

const STRIP = 100
const USUAL = '70%'

/** A tall sheet for lists and long texts. Its content does its own scrolling. */
export function AnimatedSlideUp({ fullView, leastHeight, modalMaxHeight, appSurfaceStyle, ...sheet }: Props) {
  const screen = useWindowDimensions().height
  const maxHeight = fullView ? screen - STRIP : leastHeight ? '65%' : modalMaxHeight || USUAL
  return (
    <SlideUp
      scrolls={false}
      {...sheet}
      minHeight={fullView ? maxHeight : lower(maxHeight, USUAL)}
      maxHeight={maxHeight}
      style={appSurfaceStyle}
    />
  )
}

const lower = (height: DimensionValue, other: `${number}%`) =>
  typeof height === 'string' && Number.parseFloat(height) < Number.parseFloat(other) ? height : other
