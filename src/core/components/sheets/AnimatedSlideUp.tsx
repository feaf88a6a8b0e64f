import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { useWindowDimensions } from 'react-native'
import { SlideUp, type SlideUpProps } from './SlideUp'

type Props = Omit<SlideUpProps, 'style' | 'minHeight' | 'maxHeight'> & {
  /** Leaves only a strip of the screen above the sheet. */
  fullView?: boolean
  leastHeight?: boolean
  modalMaxHeight?: DimensionValue | false
  appSurfaceStyle?: StyleProp<ViewStyle>
}

/** What a sheet over the whole screen leaves free at the top. */
const STRIP = 100
const USUAL = '70%'

/** A tall sheet for lists and longer reading. What it holds scrolls by itself. */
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
