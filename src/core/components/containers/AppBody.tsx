import { View, type ViewProps } from 'react-native'
import { GUTTER } from '@/core/components/scales'

export type AppBodyProps = ViewProps & {
  left?: number
  right?: number
  bottom?: number
  flexGrow?: number
  backgroundColor?: string
}

/** The body of a page, with side padding. */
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
    // Lets a list inside scroll instead of growing beyond the screen.
    flexShrink: 1,
    ...(backgroundColor && { backgroundColor }),
  }
  return <View {...rest} style={[body, style]} />
}
