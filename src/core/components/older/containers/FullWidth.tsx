import { View, type ViewProps } from 'react-native'
import { GUTTER } from '@/core/components/scales'
import { Flex } from '@/core/components/containers/Flex'

type Props = ViewProps & {
  color?: string
  verticalPadding?: number
  horizontalPadding?: number
  verticalMargin?: number
}

/** A tinted band that extends over the page's side padding to both edges of the screen. */
export function FullWidth({
  color,
  verticalPadding = 0,
  horizontalPadding = 0,
  verticalMargin = 0,
  style,
  children,
  ...rest
}: Props) {
  const band = {
    backgroundColor: color || '#f6f6f6',
    marginHorizontal: -GUTTER,
    marginVertical: verticalMargin,
    paddingVertical: verticalPadding,
    paddingHorizontal: horizontalPadding,
  }
  return (
    <View {...rest} style={[band, style]}>
      <Flex>{children}</Flex>
    </View>
  )
}
