import { View, type ViewProps } from 'react-native'
import { GUTTER } from '@/core/components/scales'

export type AppBodyProps = ViewProps & {
  left?: number
  right?: number
  bottom?: number
  flexGrow?: number
  backgroundColor?: string
}

/** The page's body, its content kept from the screen's sides. */
export function AppBody({
  left = GUTTER,
  right = GUTTER,
  bottom = GUTTER,
  flexGrow = 1,
  backgroundColor,
  style,
  ...rest
}: AppBodyProps) {
  const body = {
    ...(left && { paddingStart: left }),
    ...(right && { paddingEnd: right }),
    ...(bottom && { paddingBottom: bottom }),
    ...(flexGrow && { flexGrow }),
    // A list inside scrolls instead of pushing the page out of the screen.
    flexShrink: 1,
    ...(backgroundColor && { backgroundColor }),
  }
  return <View {...rest} style={[body, style]} />
}
